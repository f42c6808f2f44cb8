/*
 * Builds the picture of each plug type as SVG path data, from shape helpers or from a ready glyph.
 * The shapes of a face are joined into a single path, in which overlapping outlines cut holes.
 * Connector looks a picture up by its key, and the keys also make up its ConnectorVariant type, so
 * renaming one changes both what callers may pass and which names are found. Some plug types share
 * one face under two keys.
 */
import { glyphs } from '../../glyphs/glyphs';
import { box, disc, frame, polygon, ring } from '../../glyphs/shapes';
import type { IconCustomSVGProps } from '../../types/IconCustomSVGProps';

/**
 * Joins the shapes into one path with nothing between them, so each has to bring its own move to
 * its start. Under the even-odd rule a point is painted when an odd number of outlines surround
 * it: an outline inside another cuts a hole, and a third inside that is painted again. Two solid
 * shapes that overlap would blank each other out where they meet.
 */
const face = (viewBox: string, ...shapes: readonly string[]): IconCustomSVGProps => ({
  viewBox,
  d: shapes.join(''),
  fillRule: 'evenodd',
  clipRule: 'evenodd',
});

/** A round face with a flat top. */
const flatTopped = (x: number, y: number, radius: number, top: number, thickness: number): string => {
  // Starts in the middle of the flat edge, runs right to the circle, then takes the long arc
  // clockwise to the left end of the edge, where Z closes it.
  const outline = (r: number, edge: number) => {
    // Half the length of the flat edge, by Pythagoras: radius 18, y 15.6 and edge 1 give √(324 -
    // 213.16), so 10.53. The edge must not be further from y than the radius, or the root is NaN
    // and the path breaks.
    const half = Math.sqrt(r ** 2 - (y - edge) ** 2).toFixed(2);
    return `M${x},${edge}h${half}A${r},${r},0,1,1,${x - Number(half)},${edge}Z`;
  };
  // The second outline is smaller and its edge lower by the thickness, so it cuts out the inside
  // and leaves a rim.
  return outline(radius, top) + outline(radius - thickness, top + thickness);
};

/**
 * Places seven pins around x, y in rows of two, three and two, the top row with smaller ones. The
 * caller's `pin` draws them, so the same layout serves for solid discs and for rings.
 */
const type2Pins = (pin: (x: number, y: number, radius: number) => string, x: number, y: number): string =>
  [
    pin(x - 5, y - 7.2, 2),
    pin(x + 5, y - 7.2, 2),
    pin(x - 9, y, 2.8),
    pin(x, y, 2.8),
    pin(x + 9, y, 2.8),
    pin(x - 4.8, y + 7.8, 2.8),
    pin(x + 4.8, y + 7.8, 2.8),
  ].join('');

/** Direct-current pins below a smaller alternating-current face. */
const directCurrentPart = frame(4.5, 23.5, 26, 11, 5.5, 1.8) + disc(11.7, 29, 2.7) + disc(23.3, 29, 2.7);

/**
 * Five pins at steps of 72 degrees on a circle of radius 8.6; the two faces made with it differ
 * only in the size of the pins.
 */
const cee = (pinRadius: number) =>
  face(
    '0 0 35 35',
    ring(17.5, 17.5, 16.5, 2),
    ...[18, 90, 162, 234, 306].map((degrees) => {
      // Sine and cosine take radians. As y grows downwards in SVG, 90 degrees is the lowest pin,
      // at 17.5, 26.1.
      const angle = (degrees * Math.PI) / 180;
      // Rounding the offsets turns the cosine of 90 degrees, about 6e-17 in floating point, into
      // 0.
      return disc(
        17.5 + Number((8.6 * Math.cos(angle)).toFixed(2)),
        17.5 + Number((8.6 * Math.sin(angle)).toFixed(2)),
        pinRadius,
      );
    }),
  );

/**
 * Serves the keys `catarc` and `gb-t-dc`.
 */
const catarc = face(
  '0 0 38 36',
  ring(19, 18, 17, 2),
  disc(11.4, 16, 3.8),
  disc(26.6, 16, 3.8),
  disc(19, 25.6, 3),
  disc(15, 7.6, 1.6),
  disc(23, 7.6, 1.6),
  disc(11, 25.4, 1.6),
  disc(27, 25.4, 1.6),
);
/**
 * Serves `combo1` and `ccs1`. The round face is small and set high, to leave room for the
 * direct-current pins.
 */
const combo1 = face(
  '0 0 35 35',
  ring(17.5, 11, 10.5, 1.8),
  disc(14, 7.6, 1.8),
  disc(21, 7.6, 1.8),
  disc(12.2, 13, 1.2),
  disc(22.8, 13, 1.2),
  disc(17.5, 15.4, 1.8),
  directCurrentPart,
);
/**
 * Serves `combo2` and `ccs2`. The flat-topped face reaches down to 10.2 + 11.2 = 21.4, clear of
 * the pins at y 29.
 */
const combo2 = face(
  '0 0 35 35',
  flatTopped(17.5, 10.2, 11.2, 0.8, 1.8),
  disc(14.4, 6.2, 1.4),
  disc(20.6, 6.2, 1.4),
  disc(11.6, 11, 1.9),
  disc(17.5, 11, 1.9),
  disc(23.4, 11, 1.9),
  disc(14.4, 16, 1.9),
  disc(20.6, 16, 1.9),
  directCurrentPart,
);
/**
 * Serves `type1` and `j1772`; both keys hold this same object, so a change shows in both.
 */
const type1 = face(
  '0 0 35 35',
  ring(17.5, 17.5, 16.5, 2),
  disc(12, 11.6, 3),
  disc(23, 11.6, 3),
  disc(9.2, 20.4, 1.9),
  disc(25.8, 20.4, 1.9),
  disc(17.5, 24.6, 3),
);

/** The face of each plug type, and what else the map can be filtered by. */
export const connectorIconsMap = {
  avcon: face(
    '0 0 35 20',
    frame(1, 1, 33, 18, 4, 2),
    box(6, 6, 3, 8, 1),
    box(11.5, 6, 3, 8, 1),
    box(17, 8, 2, 4, 1),
    box(21.5, 6, 3, 8, 1),
    box(27, 6, 3, 8, 1),
  ),
  catarc,
  cee16: cee(2),
  cee32: cee(3.2),
  chademo: face(
    '0 0 35 35',
    ring(17.5, 17.5, 16.5, 2),
    ring(10.4, 17.5, 4.4, 1.6),
    ring(24.6, 17.5, 4.4, 1.6),
    disc(14.6, 8.4, 1.7),
    disc(20.4, 8.4, 1.7),
    disc(14.6, 26.6, 1.7),
    disc(20.4, 26.6, 1.7),
  ),
  chaoji: face(
    '0 0 44 44',
    frame(2, 5, 40, 34, 14, 2.4),
    disc(14, 18, 4.6),
    disc(30, 18, 4.6),
    disc(22, 30, 3.4),
    disc(22, 12, 1.9),
    disc(12.6, 29, 1.9),
    disc(31.4, 29, 1.9),
  ),
  combo1,
  ccs1: combo1,
  combo2,
  ccs2: combo2,
  'gb-t-ac': face(
    '0 0 40 35',
    flatTopped(20, 15.6, 18, 1, 2),
    type2Pins((x, y, radius) => ring(x, y, radius + 0.3, 1.1), 20, 16.4),
  ),
  'gb-t-dc': catarc,
  inductive: face('0 0 35 18', frame(0.5, 0.5, 34, 17, 8.5, 1.8), frame(4.7, 4.7, 25.6, 8.6, 4.3, 1.8)),
  'nema-5-20': face(
    '0 0 35 35',
    ring(17.5, 17.5, 16.5, 2),
    polygon([
      [10.2, 9.5],
      [13, 9.5],
      [13, 17.5],
      [10.2, 17.5],
      [10.2, 14.9],
      [7, 14.9],
      [7, 12.1],
      [10.2, 12.1],
    ]),
    box(22, 9.5, 2.8, 8),
    disc(17.5, 24.6, 3),
  ),
  'nema-6-30': face(
    '0 0 44 44',
    ring(22, 22, 20.5, 2.4),
    polygon([
      [9.5, 12],
      [16, 12],
      [16, 22.5],
      [12.6, 22.5],
      [12.6, 15.2],
      [9.5, 15.2],
    ]),
    box(28, 12, 3.4, 10.5),
    disc(22, 31, 3.6),
  ),
  'nema-6-50': face(
    '0 0 44 44',
    ring(22, 22, 20.5, 2.4),
    box(12.6, 11, 3.4, 12.5),
    box(28, 12.5, 3.4, 9.5),
    disc(22, 31, 3.6),
  ),
  type1,
  j1772: type1,
  type2: face('0 0 40 36', flatTopped(20, 16.4, 18.4, 1, 2), type2Pins(disc, 20, 17)),
  type3: face('0 0 40 36', frame(2, 1, 36, 34, 11, 2), type2Pins(disc, 20, 18)),
  schuko: face(
    '0 0 35 35',
    ring(17.5, 17.5, 16.5, 2),
    disc(11, 17.5, 2.7),
    disc(24, 17.5, 2.7),
    box(14.7, 5.4, 5.6, 3),
    box(14.7, 26.6, 5.6, 3),
  ),
  nacs: face(
    '0 0 35 35',
    polygon(
      [
        [1, 3],
        [34, 3],
        [26.6, 32],
        [8.4, 32],
      ],
      7,
    ),
    polygon(
      [
        [3.6, 5],
        [31.4, 5],
        [25, 30],
        [10, 30],
      ],
      5,
    ),
    disc(12, 12.5, 3.7),
    disc(23, 12.5, 3.7),
    disc(17.5, 24.6, 2.3),
    disc(12.7, 21.6, 1.3),
    disc(22.3, 21.6, 1.3),
  ),
  'type-e-french': face(
    '0 0 35 35',
    ring(17.5, 17.5, 16.5, 2),
    disc(11, 19.6, 2.7),
    disc(24, 19.6, 2.7),
    ring(17.5, 9.8, 3, 1.4),
  ),
  'type-g-british': face(
    '0 0 35 35',
    frame(1, 1, 33, 33, 7, 2),
    box(15.8, 7, 3.4, 8),
    box(6.5, 20.6, 8, 3.4),
    box(20.5, 20.6, 8, 3.4),
  ),
  'type-j-swiss': face(
    '0 0 35 35',
    polygon(
      [
        [9, 5],
        [26, 5],
        [34.5, 17.5],
        [26, 30],
        [9, 30],
        [0.5, 17.5],
      ],
      2.5,
    ),
    polygon(
      [
        [10, 7],
        [25, 7],
        [32.1, 17.5],
        [25, 28],
        [10, 28],
        [2.9, 17.5],
      ],
      1.5,
    ),
    disc(10.4, 15.5, 2.5),
    disc(24.6, 15.5, 2.5),
    disc(17.5, 20.5, 2.5),
  ),
  ac: { viewBox: '0 0 256 256', d: glyphs['wave-sine-bold'] },
  dc: face(
    '0 0 256 256',
    box(24, 84, 208, 24, 12),
    box(24, 148, 56, 24, 12),
    box(100, 148, 56, 24, 12),
    box(176, 148, 56, 24, 12),
  ),
  cable: { viewBox: '0 0 256 256', d: glyphs.plug },
  unoccupied: { viewBox: '0 0 256 256', d: glyphs['check-circle'] },
} satisfies Record<string, IconCustomSVGProps>;
