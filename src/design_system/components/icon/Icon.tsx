import { cloneElement, type ReactElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Path, Svg, type SvgProps } from 'react-native-svg';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import type { GlyphName } from '../../glyphs/glyphs';
import { useTheme } from '../../theme/useTheme';
import type { IconCustomSVGProps } from '../../types/IconCustomSVGProps';
import { Glyph } from './Glyph';
import { ICON_SIZES, type IconSize } from './IconSize';

/** Where an icon's picture comes from: one of the three. */
export interface IconSource {
  icon?: GlyphName;
  customSVG?: IconCustomSVGProps;
  /** A picture without fills of its own. */
  externalSVG?: ReactElement<SvgProps>;
}

export interface IconProps extends IconSource, Omit<ViewProps, 'children'> {
  size?: IconSize;
  iconColor?: string;
}

const cell = (size: IconSize) =>
  ({
    width: ICON_SIZES[size].grid,
    height: ICON_SIZES[size].grid,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

const cells = StyleSheet.create({ XS: cell('XS'), S: cell('S'), M: cell('M'), L: cell('L'), XXL: cell('XXL') });

/** Glyphs that are mirrored in right-to-left layouts. For arrows, the component around them chooses the direction. */
const TURNING: readonly (GlyphName | undefined)[] = ['sign-in', 'sign-out'];

export const Icon = ({ size = 'S', icon, customSVG, externalSVG, iconColor, style, ...view }: IconProps) => {
  const { theme } = useTheme();
  if (!icon && !customSVG && !externalSVG) return null;

  const { drawing } = ICON_SIZES[size];
  const color = iconColor ?? theme.colorTextNormal;
  const picture = () => {
    if (customSVG && externalSVG) return null;
    if (externalSVG) {
      return (
        <View style={{ width: drawing, height: drawing }}>
          {cloneElement(externalSVG, { width: '100%', height: '100%', fill: color })}
        </View>
      );
    }
    if (customSVG) {
      const { viewBox, d, fillRule, clipRule } = customSVG;
      return (
        <Svg width={drawing} height={drawing} viewBox={viewBox}>
          <Path d={d} fill={color} fillRule={fillRule} clipRule={clipRule} />
        </Svg>
      );
    }
    return icon && <Glyph name={icon} size={drawing} color={color} />;
  };

  return (
    <View
      {...view}
      style={[cells[size], TURNING.includes(icon) && isRTLEnabled() && { transform: [{ scaleX: -1 }] }, style]}
    >
      {picture()}
    </View>
  );
};
