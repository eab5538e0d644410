// An imported file is an address in the browser, and a number in the registry of assets on phones.
declare module '*.ttf' {
  const file: string | number;
  export default file;
}
declare module '*.svg' {
  const file: import('react-native').ImageSourcePropType;
  export default file;
}
declare module '*.png' {
  const file: import('react-native').ImageSourcePropType;
  export default file;
}
