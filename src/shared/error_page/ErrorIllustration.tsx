/*
 * Draws the picture of the error pages in the theme's colours, on a fixed grid of 216 by 204.
 * Later shapes cover earlier ones, so the order matters: the cable comes first, and the charger's
 * body and the plug then hide its two ends. It is hidden from screen readers, so the texts beside
 * it have to say what is wrong.
 */
import { Circle, Ellipse, Line, Path, Rect, Svg } from 'react-native-svg';

import { useTheme } from '@/design_system/theme/useTheme';

/** A charger whose plug hangs free. */
export const ErrorIllustration = () => {
  const { theme } = useTheme();
  const { color1, color2, color3, colorBase, colorPrimary, colorWarning, colorTextMuted } = theme;
  // Spread into each stroked shape. The warning sign's line sets its black `stroke` after the
  // spread, or this colour would win.
  const line = { stroke: colorTextMuted, strokeWidth: 5, strokeLinecap: 'round', fill: 'none' } as const;
  return (
    <Svg width={216} height={204} viewBox="0 0 216 204" aria-hidden>
      <Circle cx={108} cy={98} r={88} fill={color1} />
      <Ellipse cx={104} cy={188} rx={82} ry={8} fill={color2} />
      <Path d="M120 74h12c22 0 22 20 22 36v22c0 24 -8 32 -26 32" {...line} />
      <Rect x={52} y={30} width={70} height={156} rx={14} fill={color3} />
      <Rect x={62} y={42} width={50} height={58} rx={8} fill={colorBase} />
      <Line x1={77} y1={60} x2={77} y2={65} {...line} />
      <Line x1={97} y1={60} x2={97} y2={65} {...line} />
      <Path d="M74 86c6 -8 20 -8 26 0" {...line} />
      <Circle cx={87} cy={122} r={9} fill={colorPrimary} />
      <Rect x={118} y={151} width={12} height={26} rx={4} fill={colorPrimary} />
      <Line x1={112} y1={158} x2={118} y2={158} {...line} />
      <Line x1={112} y1={170} x2={118} y2={170} {...line} />
      <Path d="M172 34l24 42a5 5 0 0 1 -4 8h-48a5 5 0 0 1 -4 -8l24 -42a5 5 0 0 1 8 0z" fill={colorWarning} />
      <Line x1={168} y1={50} x2={168} y2={62} {...line} stroke="#000000" />
      <Circle cx={168} cy={73} r={3} fill="#000000" />
    </Svg>
  );
};
