import type { ReactNode } from 'react';
import { Circle, G, Path, Svg, Text } from 'react-native-svg';

import { glyphs } from '@/design_system/glyphs/glyphs';

interface DrawingProps {
  /** The colour of the disc. */
  fill?: string;
  /** The colour of the line around the disc. */
  stroke?: string;
  /** The colour of the glyph on the disc. */
  color?: string;
}

const Disc = ({ fill, stroke, children }: DrawingProps & { children: ReactNode }) => (
  <Svg width={200} height={200} viewBox="0 0 256 256" aria-hidden>
    <Circle cx={128} cy={128} r={126} fill={fill} stroke={stroke} strokeWidth={4} />
    {children}
  </Svg>
);

/** A glyph at half its size, in the middle of the disc. */
const Glyph = ({ path, color }: { path: string; color?: string }) => (
  <G transform="translate(64 64) scale(0.5)">
    <Path d={path} fill={color} />
  </G>
);

export const Email = ({ color, ...disc }: DrawingProps) => (
  <Disc {...disc}>
    <Glyph path={glyphs['envelope-simple-fill']} color={color} />
  </Disc>
);

export const Success = ({ color, ...disc }: DrawingProps) => (
  <Disc {...disc}>
    <Glyph path={glyphs['check-bold']} color={color} />
  </Disc>
);

export const SMS = ({ color, fill, stroke }: DrawingProps) => (
  <Disc fill={fill} stroke={stroke}>
    <Path
      d="M72 76h112a16 16 0 0 1 16 16v60a16 16 0 0 1 -16 16h-44l-24 24v-24h-44a16 16 0 0 1 -16 -16v-60a16 16 0 0 1 16 -16z"
      fill={color}
    />
    <Text x={128} y={135} fill={fill} fontFamily="sans-serif" fontSize={36} fontWeight="bold" textAnchor="middle">
      SMS
    </Text>
  </Disc>
);
