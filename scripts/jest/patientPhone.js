// A timeout that is long enough for a machine that also builds the app and drives a browser.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 45_000 });
