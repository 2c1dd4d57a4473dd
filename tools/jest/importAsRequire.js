/** For Babel: the tests of the phone app run as CommonJS, which can't load code later by `import()`. */
module.exports = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(FILE))');
  return {
    visitor: {
      CallExpression(path) {
        const {
          callee,
          arguments: [FILE],
        } = path.node;
        if (callee.type === 'Import') path.replaceWith(load({ FILE }));
      },
    },
  };
};
