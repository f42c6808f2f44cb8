declare module '*.css';
declare module '*.wasm' {
  const uri: string;
  export default uri;
}
declare module '*.woff2' {
  const uri: string;
  export default uri;
}
declare module '*.png' {
  const image: import('react-native').ImageRequireSource;
  export default image;
}
declare module '*.jpg' {
  const image: import('react-native').ImageRequireSource;
  export default image;
}
