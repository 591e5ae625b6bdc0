const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not when the app starts: the route tables rely on it.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// Escaped, every Arabic letter would take six bytes.
config.transformer.minifierConfig.output.ascii_only = false;

// A release bundle has these values baked into its modules, and the cache would hand them on to the next build.
const values = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha256').update(JSON.stringify(values.sort())).digest('hex');

module.exports = config;
