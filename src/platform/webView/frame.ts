import { LINK_MARK } from './linkMessage'
import { scrollScript } from './scroll'

// Gives a page in a frame what a phone's web view gives it, and leaves it to the app where its links lead.
const bridgeScript = `
window.ReactNativeWebView = {
  postMessage: function (text) { window.parent.postMessage(String(text), '*') }
}
document.addEventListener('click', function (event) {
  var link = event.target.closest && event.target.closest('a[href]')
  if (!link || /^(#|javascript:)/i.test(link.getAttribute('href'))) return
  event.preventDefault()
  window.ReactNativeWebView.postMessage('${LINK_MARK}' + link.href)
});`

/** The document with what it needs to talk to the app; the script runs once everything has loaded. */
export function withBridge(html: string, script: string) {
  // A frame of its own may learn its size late, and nothing can be measured before.
  const afterLoading = `
window.addEventListener('load', function start() {
  if (!window.innerHeight) {
    window.addEventListener('resize', start, { once: true })
    return
  }
  ${scrollScript}${script}
})`
  const code = `${bridgeScript}${afterLoading}`.replaceAll(/<\/(script)/gi, '<\\/$1')
  return `${html}<script>${code}</script>`
}

/** The same for a page that has loaded by itself. */
export function addBridge(page: Document, script: string) {
  const element = page.createElement('script')
  element.textContent = `${bridgeScript}${scrollScript}${script}`
  page.body.append(element)
}
