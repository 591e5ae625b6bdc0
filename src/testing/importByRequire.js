/** Turns `import()` into `require`. Jest cannot run `import()`, so no heavy package would load in a test. */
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
