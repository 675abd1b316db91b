const CLOSED_CHECK = 500

/**
 * Opens a partner's page in a window of its own, if the browser lets it. `answer` is what `read` makes of what the page
 * posts to the app, and nothing once the page was closed. Only that page, on its own address, is believed.
 */
export function openPartnerPage<Answer>(
  address: URL,
  name: string,
  read: (data: unknown) => Answer | undefined,
) {
  const page = window.open(address, name, 'popup,width=420,height=640')
  if (!page) return undefined
  let giveUp = () => {}
  const answer = new Promise<Answer | undefined>((resolve) => {
    const finish = (result?: Answer) => {
      window.removeEventListener('message', onMessage)
      clearInterval(timer)
      resolve(result)
    }
    const onMessage = ({ source, origin, data }: MessageEvent<unknown>) => {
      const result = source === page && origin === address.origin ? read(data) : undefined
      if (result !== undefined) finish(result)
    }
    giveUp = () => finish()
    window.addEventListener('message', onMessage)
    let wasClosed = false
    const timer = setInterval(() => {
      // What the page posted last may arrive after it has closed.
      if (wasClosed) finish()
      wasClosed = page.closed
    }, CLOSED_CHECK)
  })
  return { answer, giveUp, close: () => page.close() }
}
