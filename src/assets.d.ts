declare module '*.css';
declare module '*.wasm' {
  const uri: string;
  export default uri;
}
