const brand = process.env.BRAND || 'demo';

/** @type {import('jest').Config} */
const shared = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@brand/(.*)$': `<rootDir>/brands/${brand}/$1` },
  modulePathIgnorePatterns: ['<rootDir>/(?:dist|\\.cache|android|ios)/'],
};

module.exports = {
  // A slow answer on a busy machine isn't a fault.
  testTimeout: 20_000,
  projects: [
    {
      // Plain TypeScript: no React Native is loaded.
      ...shared,
      displayName: 'logic',
      testEnvironment: 'node',
      // The browser's files of a port also run in Node.
      moduleFileExtensions: ['web.ts', 'ts', 'tsx', 'js', 'mjs', 'cjs', 'jsx', 'json', 'node'],
      transform: { '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'web' } }] },
      // The app's files read `process.env` through the first package; the others ship ES modules.
      transformIgnorePatterns: [
        '/node_modules/(?!(?:expo/virtual|supercluster|kdbush|@react-navigation/(?:core|routers))/)',
      ],
      testMatch: ['<rootDir>/{src,brands,local_backend,e2e,scripts,bench}/**/*.test.ts'],
    },
    {
      ...shared,
      displayName: 'ui',
      preset: 'jest-expo',
      resolver: 'react-native-worklets/jest/resolver.js',
      setupFiles: ['react-native-gesture-handler/jestSetup.js', '<rootDir>/test/setup.ts'],
      // Packages that ship ES modules or untranspiled code for React Native.
      transformIgnorePatterns: [
        '/node_modules/(?!(?:@?react-native|@react-navigation|@gorhom|@shopify|expo|@expo|@reduxjs|react-redux|immer|redux|reselect|nitro-core|@orbital-systems|@bugsnag|supercluster|kdbush)[^/]*(?:/|$))',
        '/node_modules/react-native-reanimated/plugin/',
      ],
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
    },
  ],
};
