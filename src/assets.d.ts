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
  import type { ImageRequireSource } from 'react-native';

  const image: ImageRequireSource;
  export default image;
}
declare module '*.jpg' {
  import type { ImageRequireSource } from 'react-native';

  const image: ImageRequireSource;
  export default image;
}
