const { request } = require('node:http')

const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
const sandbox = process.env.SANDBOX_URL

// The settings become part of a module, which must not be taken from a build that had others.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra.settings)

const SANDBOX_PAGES = /^\/(sandbox|providers|resources|dms)\b/
const METRO_PATHS =
  /\.(bundle|map)\b|^\/(assets|node_modules|_expo|symbolicate|open-|hot|message|status|favicon)/

function isForSandbox({ url, headers }) {
  if (SANDBOX_PAGES.test(url)) return true
  return !METRO_PATHS.test(url) && !headers.accept?.includes('text/html')
}

// In development the browser sees one address: what the stand-in server answers is forwarded to it.
if (sandbox) {
  config.server.enhanceMiddleware = (metro) => (incoming, outgoing, next) => {
    if (!isForSandbox(incoming)) return metro(incoming, outgoing, next)
    const { method, headers, url } = incoming
    const forwarded = request(new URL(url, sandbox), { method, headers }, (answer) => {
      outgoing.writeHead(answer.statusCode, answer.headers)
      answer.pipe(outgoing)
    })
    forwarded.on('error', () => outgoing.writeHead(502).end())
    incoming.pipe(forwarded)
  }
}

module.exports = config
