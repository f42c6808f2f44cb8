import { box, disc, polygon } from '../../glyphs/shapes';
import type { IconCustomSVGProps } from '../../types/IconCustomSVGProps';
import type { ThemeColor } from '../../types/Theme';

export type HomeChargerType = 'primary' | 'success' | 'danger' | 'warning' | 'unavailable';

const PLUG =
  'M64,32a8,8,0,0,1,16,0V64H112V32a8,8,0,0,1,16,0V64H152V96a56,56,0,0,1,-48,55.4V232a8,8,0,0,1,-16,0V151.4A56,56,0,0,1,40,96V64H64Z';

/** A plug, and beside it a sign cut out of a disc. */
const plugWith = (sign: string): IconCustomSVGProps => ({
  viewBox: '0 0 256 256',
  fillRule: 'evenodd',
  clipRule: 'evenodd',
  d: PLUG + disc(184, 176, 56) + sign,
});

const withBolt = plugWith(
  polygon([
    [194, 134],
    [158, 184],
    [180, 184],
    [174, 218],
    [210, 168],
    [188, 168],
  ]),
);
const withExclamationMark = plugWith(box(176, 140, 16, 46, 8) + disc(184, 204, 9));
const withMinusSign = plugWith(box(154, 168, 60, 16, 8));
const withCross = plugWith(
  polygon([
    [184, 165],
    [200, 149],
    [211, 160],
    [195, 176],
    [211, 192],
    [200, 203],
    [184, 187],
    [168, 203],
    [157, 192],
    [173, 176],
    [157, 160],
    [168, 149],
  ]),
);

export const CHARGER_STATES: Readonly<Record<HomeChargerType, { color: ThemeColor; glyph: IconCustomSVGProps }>> = {
  primary: { color: 'colorPrimary', glyph: withBolt },
  success: { color: 'colorSuccess', glyph: withBolt },
  danger: { color: 'colorDanger', glyph: withExclamationMark },
  warning: { color: 'colorWarning', glyph: withMinusSign },
  unavailable: { color: 'colorTextMuted', glyph: withCross },
};
