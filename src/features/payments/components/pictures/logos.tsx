/*
 * Draws the payment logos as vector shapes. Card gives the shared outline on a 32 by 32 canvas and
 * the card logos paint over it in those coordinates, while SepaLogo has a canvas of its own.
 * Callers' props are spread last onto the Svg, so a given width or height replaces the default and
 * the viewBox scales the drawing to it.
 */
import Svg, { Circle, G, Path, Rect, type SvgProps, Text } from 'react-native-svg';

import { glyphs } from '@/design_system/glyphs/glyphs';

/**
 * Because of textAnchor, each x below is the middle of its word, not the left edge.
 */
const WORD = { fontFamily: 'sans-serif', fontWeight: 'bold', textAnchor: 'middle' } as const;

/** The outline that the logos of cards share. Its colours are the scheme's own, in light and dark. */
const Card = ({ ground, children, ...picture }: SvgProps & { ground: string }) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" aria-hidden {...picture}>
    <Rect x={1} y={6} width={30} height={19.2} rx={2} fill={ground} stroke="#8888" strokeWidth={0.5} />
    {children}
  </Svg>
);

export const VisaLogo = (picture: SvgProps) => (
  <Card ground="#1a1f71" {...picture}>
    <Text {...WORD} x={16.5} y={19} fontSize={9} fontStyle="italic" fill="#fff">
      VISA
    </Text>
    <Path d="M3.5 12.4h3.6l.9 3.6z" fill="#f7b600" />
  </Card>
);

/**
 * The centres lie 6.8 apart with a radius of 5.5, so each circle reaches 2.1 past the middle at x
 * 16. The path paints that shared lens in a third colour and must come after both circles. If a
 * circle is moved or resized, the path has to be worked out again.
 */
const twoCircles = (word: string, right: string, overlap: string) => (picture: SvgProps) => (
  <Card ground="#000" {...picture}>
    <Circle cx={12.6} cy={14} r={5.5} fill="#eb001b" />
    <Circle cx={19.4} cy={14} r={5.5} fill={right} />
    <Path d="M16 9.68a5.5 5.5 0 0 1 0 8.64a5.5 5.5 0 0 1 0-8.64z" fill={overlap} />
    <Text {...WORD} x={16} y={23} fontSize={3} fill="#fff">
      {word}
    </Text>
  </Card>
);

/**
 * Built once, when the module loads. Calling twoCircles while rendering would give a new component
 * type each time, and React would mount the logo afresh.
 */
export const MastercardLogo = twoCircles('mastercard', '#f79e1b', '#ff5f00');
export const MaestroLogo = twoCircles('maestro', '#00a2e5', '#7375cf');

export const PayPalLogo = (picture: SvgProps) => (
  <Card ground="#fff" {...picture}>
    <G {...WORD} fontStyle="italic">
      <Text x={6} y={18.5} fontSize={8} fill="#003087">
        P
      </Text>
      <Text x={14.5} y={17.8} fontSize={5.6} fill="#003087">
        Pay
      </Text>
      <Text x={24.5} y={17.8} fontSize={5.6} fill="#009cde">
        Pal
      </Text>
    </G>
  </Card>
);

export const GenericCardLogo = (picture: SvgProps) => (
  <Card ground="#7cc4f2" {...picture}>
    <Path d="M29 6a2 2 0 0 1 2 2v15.2a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2h28z" fill="#4a9fd8" />
    <Rect x={4} y={9} width={5.5} height={4} rx={1} fill="#fdf3d0" />
    <Path d="M4 17h4m2 0h4m2 0h4m2 0h4M4 20.5h11" stroke="#fff" strokeWidth={1.3} />
  </Card>
);

/**
 * Glyphs are drawn on a grid of 256 units, so the scale of 0.043 makes them about 11 units wide on
 * the card. The stroke shrinks along with them, from 10 to 0.43.
 */
const walletMark = (glyph: 'apple-logo' | 'google-logo') => (picture: SvgProps) => (
  <Card ground="#fff" {...picture}>
    <Path d={glyphs[glyph]} transform="translate(2.5 10) scale(0.043)" fill="#000" stroke="#000" strokeWidth={10} />
    <Text {...WORD} x={21.5} y={18.5} fontSize={8} fill="#000">
      Pay
    </Text>
  </Card>
);

export const ApplePayMark = walletMark('apple-logo');
export const GooglePayMark = walletMark('google-logo');

/**
 * The letters stand at x 6, 12.6, 19.2 and 25.8, and place 1, the euro sign, is the yellow one.
 * Each letter is also its React key, which works because none occurs twice.
 */
export const SepaLogo = (picture: SvgProps) => (
  <Svg width={32} height={22} viewBox="0 0 32 22" aria-hidden {...picture}>
    <Rect width={32} height={21.943} rx={3} fill="#10298e" />
    {Array.from('S€PA', (letter, place) => (
      <Text key={letter} {...WORD} x={6 + place * 6.6} y={14.6} fontSize={10} fill={place === 1 ? '#ffbe00' : '#fff'}>
        {letter}
      </Text>
    ))}
  </Svg>
);
