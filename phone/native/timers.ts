const running: NodeJS.Timeout[] = []

function watch(start: typeof setTimeout | typeof setInterval) {
  return (...timer: Parameters<typeof setTimeout>) => {
    const started = start(...timer)
    running.push(started)
    return started
  }
}

Object.assign(globalThis, { setTimeout: watch(setTimeout), setInterval: watch(setInterval) })

/** What the app has put off until later doesn't outlive it. */
export const stopTimers = () => running.splice(0).forEach((timer) => clearTimeout(timer))
