const player = new Audio()

/** A browser plays what it is given, and chooses by itself where it is heard. */
export const sound = {
  canBeLoud: false,
  play(connection: RTCPeerConnection) {
    connection.addEventListener('track', ({ streams }) => {
      player.srcObject = streams[0] ?? null
      // Whoever has pressed a button may hear something.
      player.play().catch(() => {})
    })
  },
  start() {},
  setLoud(_isLoud: boolean) {},
  stop() {
    player.srcObject = null
  },
}
