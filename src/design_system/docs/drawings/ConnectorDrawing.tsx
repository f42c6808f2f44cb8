import { Path, Svg, type SvgProps } from 'react-native-svg';

import { customSvgPlug } from './customSvgs';

/** The seven-pin connector as a picture of its own. */
export const ConnectorDrawing = (props: SvgProps) => (
  <Svg width={40} height={36} viewBox={customSvgPlug.viewBox} {...props}>
    <Path d={customSvgPlug.d} fillRule="evenodd" clipRule="evenodd" fill={props.fill} />
  </Svg>
);
