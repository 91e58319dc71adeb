const { settings } = require('./tools/settings.cjs');

/** Puts the installation's settings where the sources name them. */
const insertSettings = ({ types }) => ({
  name: 'settings',
  visitor: {
    ReferencedIdentifier(path) {
      if (path.node.name === '__KELVRA_SETTINGS__') path.replaceWith(types.valueToNode(settings));
    },
  },
});

/** `export * as Name from`, which the toolkit's preset does not know. */
const exportNamespace = ({ types }) => ({
  name: 'export-namespace',
  visitor: {
    ExportNamedDeclaration(path) {
      const { source, specifiers } = path.node;
      if (!types.isExportNamespaceSpecifier(specifiers[0])) return;
      const { exported } = specifiers[0];
      const local = path.scope.generateUidIdentifier(exported.name);
      const [declaration] = path.replaceWithMultiple([
        types.importDeclaration([types.importNamespaceSpecifier(local)], source),
        types.exportNamedDeclaration(null, [types.exportSpecifier(local, exported)]),
      ]);
      path.scope.registerDeclaration(declaration);
    },
  },
});

/**
 * A module loads when its first value is used. Where a file imports both a module and a value of it, the toolkit's
 * preset would join the two, and a store model would not be there yet when its screen first renders.
 */
const bareImport = ({ types }) => ({
  name: 'bare-import',
  visitor: {
    ImportDeclaration(path) {
      if (path.node.specifiers.length) return;
      const load = types.callExpression(types.identifier('require'), [path.node.source]);
      path.replaceWith(types.expressionStatement(load));
    },
  },
});

// For the phone's bundles. Metro adds the toolkit's own preset.
module.exports = {
  overrides: [
    { test: './packages/platform/settings.ts', plugins: [insertSettings] },
    { test: ['./packages', './src'], plugins: [exportNamespace, bareImport] },
  ],
};
