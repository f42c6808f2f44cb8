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
    // Phones get the socket's code by its package's "browser" field, which Jest ignores.
    '^(\\.\\.?/.*(?:globals|websocket|polling-xhr))\\.node\\.js$': '$1.js',
    '^ws$': require.resolve('ws'),
    // Metro takes the source too. In the compiled form a worklet would capture all of React Native.
    '^@gorhom/bottom-sheet$': '@gorhom/bottom-sheet/src/index.ts',
  },
  modulePathIgnorePatterns,
  resolver,
  transform: { '\\.[ot]tf$': '<rootDir>/phones/harness/fontFile.js' },
  transformIgnorePatterns,
  globalSetup: '<rootDir>/phones/harness/startBackends.ts',
  // test/setup.ts isn't used here: it would replace the native ports by those for the browser.
  setupFiles: ['react-native-gesture-handler/jestSetup.js', '<rootDir>/phones/harness/setUpPhone.ts'],
  testMatch: ['<rootDir>/phones/*.test.{ts,tsx}'],
});

// With an empty cache, Babel compiles the whole app within one step.
module.exports = { testTimeout: 300_000, projects: [on('ios'), on('android')] };
