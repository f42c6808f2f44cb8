import { Path, Svg } from '../../svg/svg';
import { useTheme } from '../../theme/useTheme';
import { markerHeight, markerWidth, pinSvgViewBoxHeight, pinSvgViewBoxWidth } from './markerSizes';

/** A round head that narrows to a blunt point, with room for a label above it. */
const OUTLINE =
  'M30,0A30,30,0,0,1,60,30C60,48,50,60,38.5,79.5A9.9,9.9,0,0,1,21.5,79.5C10,60,0,48,0,30A30,30,0,0,1,30,0Z';

export const PinBody = () => {
  const { theme } = useTheme();
  return (
    <Svg
      width={markerWidth}
      height={markerHeight}
      viewBox={`-1 -1 ${pinSvgViewBoxWidth} ${pinSvgViewBoxHeight}`}
      style={{ position: 'absolute' }}
    >
      <Path d={OUTLINE} fill={theme.colorTextNormal} stroke={theme.colorTextOnPrimary} strokeWidth={1} />
    </Svg>
  );
};
