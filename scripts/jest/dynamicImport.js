// The tests run as CommonJS, which has no `import()`. Phones load at once what it names.
module.exports = ({ template }, { isOnPhone = false }) => {
  const build = template.expression(
    isOnPhone ? 'Promise.resolve(require(MODULE))' : 'Promise.resolve().then(() => require(MODULE))',
  )
  return {
    visitor: {
      CallExpression(path) {
        if (path.get('callee').isImport()) path.replaceWith(build({ MODULE: path.node.arguments[0] }))
      },
    },
  }
}
