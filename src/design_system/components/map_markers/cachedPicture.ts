import type { ViewProps } from 'react-native';

/** For a marker's outer view: phones keep it as one bitmap while the map moves. */
export const cachedPicture: ViewProps = {
  collapsable: false,
  renderToHardwareTextureAndroid: true,
  shouldRasterizeIOS: true,
};
