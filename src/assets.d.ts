declare module '*.css';
declare module '*.wasm' {
  const uri: string;
  export default uri;
}
declare module '*.woff2' {
  const uri: string;
  export default uri;
}
/** A brand's own font: an address in the browser, a number on phones. */
declare module '*.ttf' {
  const file: string | number;
  export default file;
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
/** By its file: Node has an old module of the same name. */
declare module 'punycode/punycode.js' {
  export const toASCII: (host: string) => string;
}
