/**
 * Installs what is needed, then builds with isForced set.
 */
const { build, install } = require('./project')

install()
build({ isForced: true })
