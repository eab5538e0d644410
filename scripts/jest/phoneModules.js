/* global jest */
// The key-value store keeps its entries in memory under jest; the phone's module behind it isn't there.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
