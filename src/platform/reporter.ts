/**
 * Sends records to a service once it has an address. Until then nothing is collected and nothing leaves
 * the app. Nobody waits for it and nobody hears of its failures.
 */
export function createReporter() {
  let address = ''
  return {
    configure(options: { address: string }) {
      address = options.address
    },
    send(kind: string, content: object) {
      if (!address) return
      const body = JSON.stringify({ kind, ...content })
      const headers = { 'Content-Type': 'application/json' }
      fetch(address, { method: 'POST', headers, body }).catch(() => {})
    },
  }
}
