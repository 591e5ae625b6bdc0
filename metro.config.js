const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// With these a module runs when it is first used, not when the app starts. The route tables rely on that.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// Leaves Arabic letters as they are in the bundle. Escaped, each would take six bytes.
config.transformer.minifierConfig.output.ascii_only = false;

// A release bundle has these values baked into its modules. So they belong
// to the cache's key, or the next build would get them from the cache.
const values = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha256').update(JSON.stringify(values.sort())).digest('hex');

module.exports = config;
