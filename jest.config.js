const [transpiled, ...rest] = require('jest-expo/jest-preset').transformIgnorePatterns;
/** Packages that come as modules, which Jest can't read as they are. */
const alsoTranspiled = transpiled.replace(
  '(?!(',
  '(?!(react-redux|@reduxjs/toolkit|immer|redux|reselect|redux-thunk|@phosphor-icons|simple-icons|',
);

// Workers are started with these arguments.
process.execArgv.push('--require', require.resolve('./scripts/jestWorkerExit.js'));

module.exports = {
  // The web build is made beside these tests, and a first render has all its modules to load.
  testTimeout: 60_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      transform: { '\\.svg$': '<rootDir>/scripts/svgAsText.js' },
      transformIgnorePatterns: [alsoTranspiled, ...rest],
      setupFilesAfterEnv: ['<rootDir>/tests/setup.ts', '<rootDir>/tests/quietConsole.ts'],
    },
    {
      displayName: 'backend',
      preset: 'jest-expo/node',
      testMatch: ['<rootDir>/backend/**/*.test.ts'],
      setupFilesAfterEnv: ['<rootDir>/tests/quietConsole.ts'],
    },
  ],
};
