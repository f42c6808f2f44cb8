const path = require('node:path');
const { projects } = require('../jest.config');

const { moduleNameMapper, modulePathIgnorePatterns, resolver, transformIgnorePatterns } = projects.find(
  ({ displayName }) => displayName === 'ui',
);

const on = (system) => ({
  rootDir: path.join(__dirname, '..'),
  displayName: system,
  preset: `jest-expo/${system}`,
  moduleNameMapper: {
    ...moduleNameMapper,
    // Jest ignores a package's "browser" field, by which phones get the socket's code.
    '^(\\.\\.?/.*(?:globals|websocket|polling-xhr))\\.node\\.js$': '$1.js',
    '^ws$': require.resolve('ws'),
    // As Metro does. In the compiled form a worklet captures all of React Native.
    '^@gorhom/bottom-sheet$': '@gorhom/bottom-sheet/src/index.ts',
  },
  modulePathIgnorePatterns,
  resolver,
  transform: { '\\.[ot]tf$': '<rootDir>/phones/harness/fontFile.js' },
  transformIgnorePatterns,
  globalSetup: '<rootDir>/phones/harness/startBackends.ts',
  // Not test/setup.ts, which puts the browser's twins in place of the native ports.
  setupFiles: ['react-native-gesture-handler/jestSetup.js', '<rootDir>/phones/harness/setUpPhone.ts'],
  testMatch: ['<rootDir>/phones/*.test.{ts,tsx}'],
});

// With a cold cache Babel reads the whole app within a step.
module.exports = { testTimeout: 300_000, projects: [on('ios'), on('android')] };
