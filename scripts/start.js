/**
 * Installs, builds, then serves, and ends with the server's exit code, or 0 where a signal ended
 * it.
 */
const { build, install, start } = require('./project')

install()
build()
start('node', ['sandbox/server.ts']).on('exit', (code) => process.exit(code ?? 0))
