import { StatusBar } from 'react-native';

const statusBarHeight = StatusBar.currentHeight;

/** Keeps the content of a bottom dialog clear of the system's bars; `bottom` is the safe area's inset there. */
export const getMargins = (bottom: number, statusBar = statusBarHeight) => ({
  marginBottom: (statusBar ?? 0) + bottom,
  paddingBottom: bottom > 0 ? bottom : 22,
});
