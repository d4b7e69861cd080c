const expo = require('jest-expo/jest-preset');

// Packages that ship only ES modules, beside those the preset already transforms.
const esModules = [
  '@noble/hashes',
  '@reduxjs/toolkit',
  'immer',
  'mobx',
  'react-redux',
  'redux-saga',
  'reselect',
];

const [transformed, ...neverTransformed] = expo.transformIgnorePatterns;

const app = {
  displayName: 'app',
  preset: 'jest-expo',
  roots: ['<rootDir>/src'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  setupFiles: ['react-native-gesture-handler/jestSetup', './scripts/jest/native-modules.js'],
  setupFilesAfterEnv: [
    './scripts/jest/animations.js',
    './scripts/jest/later.js',
    './scripts/jest/warnings.js',
  ],
  transformIgnorePatterns: [transformed.replace('(?!(', `(?!(${esModules.join('|')}|`), ...neverTransformed],
};

module.exports = {
  // It ends what hangs. The first start on a fresh clone compiles all modules, on a machine that may have more to do.
  testTimeout: 600_000,
  projects: [
    app,
    // The app together with the sandbox.
    { ...app, displayName: 'drills', roots: ['<rootDir>/drills'] },
    {
      displayName: 'sandbox',
      testEnvironment: 'node',
      roots: ['<rootDir>/sandbox'],
      transform: {
        '\\.[jt]sx?$': [
          'babel-jest',
          { presets: [['babel-preset-expo', { unstable_transformProfile: 'hermes-stable' }]] },
        ],
      },
    },
  ],
};
