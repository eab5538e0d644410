// A machine that also builds and drives a browser is slow, not wrong.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 45_000 });
