const { settings } = require('./tools/settings.cjs');

// The phone's bundles; Metro adds the toolkit's own preset.
module.exports = {
  overrides: [
    {
      test: './packages/platform/settings.ts',
      plugins: [
        ({ types }) => ({
          name: 'settings',
          visitor: {
            ReferencedIdentifier(path) {
              if (path.node.name === '__KELVRA_SETTINGS__') path.replaceWith(types.valueToNode(settings));
            },
          },
        }),
      ],
    },
  ],
};
