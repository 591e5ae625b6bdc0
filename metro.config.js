const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not when the app starts: the route tables rely on it.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// Escaped, every Arabic letter would take six bytes.
config.transformer.minifierConfig.output.ascii_only = false;

module.exports = config;
