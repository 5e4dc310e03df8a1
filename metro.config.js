const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Build settings are written into the scripts, which Metro keeps for the next build: without them
// in the key, a production build could take over the permission for the demo from an earlier one.
const buildSettings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort();
config.cacheVersion = JSON.stringify([config.cacheVersion, buildSettings]);

module.exports = config;
