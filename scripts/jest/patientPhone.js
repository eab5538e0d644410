// A timeout that is long enough for a machine that also builds the app and drives a browser.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 45_000 });

// React Native's mocked phone has texts twice as large as usual.
require('react-native').PixelRatio.getFontScale = () => 1;
