const TABLES = /\/src\/.*\/(screens|startScreens)\.ts$/;

/**
 * In the tables of screens, `() => SomeScreen` runs that screen's module when it is called. Phones get this from Metro's
 * `inlineRequires`. The web export leaves out of it whatever leads to Reanimated or Expo, and so would run all screens at once.
 */
module.exports = ({ template, types }) => {
  const required = template.expression('require(MODULE).NAME');
  return {
    visitor: {
      Program(program, { filename }) {
        if (!TABLES.test(filename.replaceAll('\\', '/'))) return;
        for (const { path, referencePaths } of Object.values(program.scope.bindings)) {
          if (!path.isImportSpecifier() || !referencePaths.length) continue;
          if (!referencePaths.every(({ key }) => key === 'body')) continue;
          const { source, specifiers } = path.parent;
          for (const reference of referencePaths)
            reference.replaceWith(
              required({ MODULE: types.cloneNode(source), NAME: types.cloneNode(path.node.imported) }),
            );
          (specifiers.length > 1 ? path : path.parentPath).remove();
        }
      },
    },
  };
};
