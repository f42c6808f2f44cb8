const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The barcode reader for browsers that have none of their own.
config.resolver.assetExts.push('wasm');

// Texts in other scripts stay UTF-8; as \uXXXX they would be three times as long.
config.transformer.minifierConfig = {
  ...config.transformer.minifierConfig,
  output: { ...config.transformer.minifierConfig?.output, ascii_only: false },
};

module.exports = config;
