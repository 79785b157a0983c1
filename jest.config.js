// Containers may name "production" for all that runs in them, where React can't be tested.
process.env.NODE_ENV = 'test'

/** Logic runs against the real store and the real local backend, in this process. */
module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: 'jest-fixed-jsdom',
  setupFiles: ['<rootDir>/tests/browserGaps.ts'],
  roots: ['app', 'backend', 'features', 'shell', 'staff', 'ui'].map(folder => `<rootDir>/${folder}`),
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  moduleNameMapper: {
    '^#/(.*)$': '<rootDir>/$1',
    // The page takes the smaller modern code, which only a bundler can read.
    '^libphonenumber-js/core/es6$': 'libphonenumber-js/core',
  },
}
