// Plain Node has no localStorage: the key-value store's own stand-in for tests takes its place.
const { createMockMMKV } = require('react-native-mmkv/lib/createMMKV/createMockMMKV');

module.exports = { createMMKV: createMockMMKV };
