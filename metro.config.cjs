const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');
const { FileStore } = require('metro-cache');
const { settings } = require('./tools/settings.cjs');

// Metro itself does not notice when one of these changes.
const version = createHash('sha256')
  .update(JSON.stringify(settings))
  .update(readFileSync(join(__dirname, 'babel.config.cjs')))
  .digest('hex');

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  cacheStores: [new FileStore({ root: join(__dirname, '.cache', 'metro') })],
  cacheVersion: version,
  resolver: {
    useWatchman: false,
    resolveRequest: (context, name, platform) =>
      context.resolveRequest(context, name.replace(/^@\//, `${__dirname}/src/`), platform),
  },
});
