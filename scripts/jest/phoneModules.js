/* global jest */
// Replaces native modules, which only exist on a phone. Without them the key-value store keeps its entries in memory.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('@react-native-community/datetimepicker', () => 'DateTimePicker');
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: async () => true,
  setOptions() {},
  hide() {},
}));

// The test environment lacks the performance timeline of a phone.
performance.measure ??= () => undefined;
performance.clearMeasures ??= () => undefined;
