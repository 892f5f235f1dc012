/** For Jest, which runs the app as scripts: a module that is imported on demand comes from `require` too. */
module.exports = ({ template }) => {
  const later = template.expression('Promise.resolve().then(() => require(MODULE))');
  return {
    visitor: {
      CallExpression(path) {
        const {
          callee,
          arguments: [module],
        } = path.node;
        if (callee.type === 'Import') path.replaceWith(later({ MODULE: module }));
      },
    },
  };
};
