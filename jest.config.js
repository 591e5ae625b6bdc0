// Libya's time, two hours east of UTC: a date helper that forgets the zone fails here too.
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
  // These packages offer phones an ES module, which jest reads only if it is told to compile it.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(character-entities|character-reference-invalid|'),
  ),
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // Takes the package's CommonJS build: for phones it offers only an ES module, which jest cannot read.
    '^react-redux$': require.resolve('react-redux'),
  },
  setupFilesAfterEnv: ['<rootDir>/src/testing/setup.ts'],
  cacheDirectory: '<rootDir>/.cache/jest',
  clearMocks: true,
  // With a cold cache the first test of a file also pays for compiling what it draws.
  testTimeout: 60_000,
};
