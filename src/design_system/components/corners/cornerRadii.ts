import type { ViewStyle } from 'react-native';

import type { Theme } from '../../types/Theme';

/** Which corners stay square where a row or group meets its neighbour; left is where reading starts. */
export interface CornerFlags {
  sharpBorder?: boolean;
  sharpTopLeftBorder?: boolean;
  sharpTopRightBorder?: boolean;
  sharpBottomLeftBorder?: boolean;
  sharpBottomRightBorder?: boolean;
}

export const cornerRadii = (theme: Theme, flags: CornerFlags): ViewStyle => {
  const radius = (isSharp?: boolean) => (flags.sharpBorder || isSharp ? 0 : theme.roundnessBorderRadius);
  return {
    borderTopStartRadius: radius(flags.sharpTopLeftBorder),
    borderTopEndRadius: radius(flags.sharpTopRightBorder),
    borderBottomStartRadius: radius(flags.sharpBottomLeftBorder),
    borderBottomEndRadius: radius(flags.sharpBottomRightBorder),
  };
};
