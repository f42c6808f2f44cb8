/*
 * Paints a stretch of the track in the success colour, rounded only at its start, so the far edge
 * is a straight cut; `start` mirrors it in right-to-left layouts.
 */
import { View } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { TRACK_HEIGHT } from './sliderSizes';

interface Props {
  /** Points from the track's start. */
  start: number;
  width: number;
}

export const HighlightedSector = ({ start, width }: Props) => {
  const { theme } = useTheme();
  return (
    <View
      style={{
        position: 'absolute',
        start,
        width,
        height: TRACK_HEIGHT,
        borderTopStartRadius: TRACK_HEIGHT / 2,
        borderBottomStartRadius: TRACK_HEIGHT / 2,
        backgroundColor: theme.colorSuccess,
      }}
    />
  );
};
