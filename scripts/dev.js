const { install, start } = require('./project')

const port = Number(process.env.PORT ?? 3000)

install()
const sandbox = start('node', ['sandbox/server.ts'], { env: { PORT: String(port + 1) } })
// Like the sandbox, which it leads to, it answers this machine only.
const app = start('expo', ['start', '--web', '--localhost', '--port', String(port)], {
  env: { ENV: 'development', SANDBOX_URL: `http://127.0.0.1:${port + 1}` },
})
sandbox.on('exit', () => app.kill())
app.on('exit', (code) => {
  sandbox.kill()
  process.exit(code ?? 0)
})
