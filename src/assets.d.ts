declare module '*.css';
declare module '*.wasm' {
  const uri: string;
  export default uri;
}
declare module '*.woff2' {
  const uri: string;
  export default uri;
}
