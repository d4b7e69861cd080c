const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const keys = require('./src/platform/build-config/keys.json');

const config = getDefaultConfig(__dirname);

// The build's values are written into a module that the cache would otherwise keep as it was.
const given = Object.keys(keys).map((key) => process.env[key] ?? '');
config.cacheVersion = [...given, readFileSync(`${__dirname}/app.config.ts`, 'utf8')].join('\n');

module.exports = config;
