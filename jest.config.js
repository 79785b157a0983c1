/** Logic runs against the real store and the real local backend, in this process. */
module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: 'jest-fixed-jsdom',
  setupFiles: ['<rootDir>/tests/browserGaps.ts'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  testPathIgnorePatterns: ['/node_modules/', '/build/', '/dist/'],
  modulePathIgnorePatterns: ['<rootDir>/build/', '<rootDir>/dist/'],
  moduleNameMapper: {
    '^#/(.*)$': '<rootDir>/$1',
    // The page takes the smaller modern code, which only a bundler can read.
    '^libphonenumber-js/core/es6$': 'libphonenumber-js/core',
  },
}
