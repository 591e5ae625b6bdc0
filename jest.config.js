// Two hours east of UTC, like Libya: a date helper that forgets the zone fails here too.
process.env.TZ = 'Africa/Tripoli';

const SCRIPTS = '\\.[jt]sx?$';
const preset = require('jest-expo/jest-preset');
const [babel, options] = preset.transform[SCRIPTS];

module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/src'],
  transform: {
    [SCRIPTS]: [babel, { ...options, plugins: [require.resolve('./src/testing/importByRequire')] }],
  },
  // What phones read as a module, jest has to be told to compile.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(character-entities|character-reference-invalid|'),
  ),
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // For phones the package offers only a module that jest cannot read.
    '^react-redux$': require.resolve('react-redux'),
  },
  setupFilesAfterEnv: ['<rootDir>/src/testing/setup.ts'],
  cacheDirectory: '<rootDir>/.cache/jest',
  clearMocks: true,
  // With a cold cache the first test of a file also pays for compiling what it draws.
  testTimeout: 60_000,
};
