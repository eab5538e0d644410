/* global jest */
// What these packages have on a phone isn’t there under jest. The key-value store keeps its entries in memory then.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('@react-native-community/datetimepicker', () => 'DateTimePicker');
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
