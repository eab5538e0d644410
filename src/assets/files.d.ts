// What a build makes of a file: a path in the browser, a number of its registry on phones.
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
