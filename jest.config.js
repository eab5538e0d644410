const modulesToTransform =
  'react-native|@react-native|expo|@expo|@react-navigation|firebase|@firebase|@shopify|standard-navigation|meilisearch';

const common = {
  moduleNameMapper: {
    // Tests have all texts from the start, not only those of the app's first load.
    '/firstTexts.json$': '<rootDir>/scripts/jest/allTexts.js',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  transformIgnorePatterns: [`/node_modules/(?!(${modulesToTransform}))`],
  modulePathIgnorePatterns: ['<rootDir>/(android|ios|dist|data)/'],
};

const inBrowser = {
  ...common,
  moduleNameMapper: { ...common.moduleNameMapper, '^react-native$': 'react-native-web' },
  transform: { '\\.[cm]?[jt]sx?$': '<rootDir>/scripts/jest/quickTransform.js' },
};

// Rules and server tests run in plain Node, screens as the browser build, *.android.test as a phone's.
module.exports = {
  // Long enough for a machine that also builds the app and drives a browser.
  testTimeout: 120_000,
  projects: [
    {
      ...inBrowser,
      displayName: 'node',
      preset: 'jest-expo/node',
      moduleNameMapper: {
        ...inBrowser.moduleNameMapper,
        '/browserStorage$': '<rootDir>/scripts/jest/browserStorage.js',
      },
      testMatch: ['<rootDir>/{src,local-server,scripts}/**/*.test.ts'],
    },
    {
      ...inBrowser,
      displayName: 'web',
      preset: 'jest-expo/web',
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      testPathIgnorePatterns: ['\\.android\\.test\\.tsx$'],
      setupFiles: ['<rootDir>/scripts/jest/browserFeatures.js'],
      setupFilesAfterEnv: ['<rootDir>/scripts/jest/patientBrowser.js'],
    },
    {
      ...common,
      displayName: 'android',
      preset: 'jest-expo/android',
      resolver: 'react-native-worklets/jest/resolver',
      testMatch: ['<rootDir>/src/**/*.android.test.tsx'],
      setupFiles: [
        '<rootDir>/scripts/jest/phoneEngine.js',
        'react-native-gesture-handler/jestSetup',
        '<rootDir>/scripts/jest/phoneModules.js',
      ],
      setupFilesAfterEnv: ['<rootDir>/scripts/jest/patientPhone.js'],
    },
  ],
};
