// The tests run as CommonJS, which has no `import()`.
module.exports = ({ template }) => {
  const build = template.expression('Promise.resolve().then(() => require(MODULE))')
  return {
    visitor: {
      CallExpression(path) {
        if (path.get('callee').isImport()) path.replaceWith(build({ MODULE: path.node.arguments[0] }))
      },
    },
  }
}
