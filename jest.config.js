// Two hours east of UTC, like Libya: a date helper that forgets the zone fails here too.
process.env.TZ = 'Africa/Tripoli';

module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/src'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // For phones the package offers only a module that jest cannot read.
    '^react-redux$': require.resolve('react-redux'),
  },
  setupFilesAfterEnv: ['<rootDir>/src/testing/setup.ts'],
  cacheDirectory: '<rootDir>/.cache/jest',
  clearMocks: true,
};
