/** A Babel plugin. Jest cannot run `import()`, so no lazy screen or SDK would load in a test. */
module.exports = ({ template }) => ({
  visitor: {
    CallExpression(call) {
      if (call.node.callee.type !== 'Import') return;
      call.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${call.node.arguments[0]}))`,
      );
    },
  },
});
