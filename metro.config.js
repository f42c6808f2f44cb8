const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const brand = process.env.BRAND || 'demo';

// These packages have files for old browsers, which are slower, and which Metro would prefer.
const toolkit = path.join(__dirname, 'node_modules/@reduxjs/toolkit/dist/query');
const places = {
  '@reduxjs/toolkit/query': path.join(toolkit, 'rtk-query.modern.mjs'),
  '@reduxjs/toolkit/query/react': path.join(toolkit, 'react/rtk-query-react.modern.mjs'),
};

// `@brand/…` is the folder of the brand that is being built.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    context,
    name.startsWith('@brand/')
      ? path.join(__dirname, 'brands', brand, name.slice('@brand/'.length))
      : (places[name] ?? name),
    platform,
  );

// The transformed files contain these settings, so a change must not use the old files from the cache.
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .map((setting) => setting.join('='))
  .sort();
const appConfiguration = ['app.config.ts', `brands/${brand}/app.json`].map((file) =>
  readFileSync(path.join(__dirname, file), 'utf8'),
);
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify([brand, settings, appConfiguration]))
  .digest('hex');

// For the barcode reader of browsers that have none of their own.
config.resolver.assetExts.push('wasm');

// Browsers take the compact form of fonts.
config.resolver.assetExts.push('woff2');

config.transformer.asyncRequireModulePath = path.join(__dirname, 'src/platform/later_code/importLater.js');

// Texts in other scripts stay UTF-8; as \uXXXX they would be three times as long.
config.transformer.minifierConfig = {
  ...config.transformer.minifierConfig,
  output: { ...config.transformer.minifierConfig?.output, ascii_only: false },
};

module.exports = config;
