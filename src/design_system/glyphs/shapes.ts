/**
 * Path data for glyphs that are filled by the even-odd rule: what lies within another shape is a
 * hole in it.
 */
type Point = readonly [x: number, y: number];

const rounded = (coordinate: number) => Math.round(coordinate * 100) / 100;

/** Corners are given clockwise. */
export const polygon = (corners: readonly Point[], radius = 0): string =>
  corners
    .map(([x, y], index) => {
      const [beforeX, beforeY] = corners.at(index - 1) ?? [x, y];
      const [afterX, afterY] = corners[(index + 1) % corners.length] ?? [x, y];
      const [before, after] = [Math.atan2(beforeY - y, beforeX - x), Math.atan2(afterY - y, afterX - x)];
      // From the corner to where its arc begins and ends.
      const reach = radius / Math.abs(Math.tan((before - after) / 2));
      const along = (angle: number) =>
        `${rounded(x + reach * Math.cos(angle))},${rounded(y + reach * Math.sin(angle))}`;
      const arc = radius > 0 ? `A${rounded(radius)},${rounded(radius)},0,0,1,${along(after)}` : '';
      return `${index === 0 ? 'M' : 'L'}${along(before)}${arc}`;
    })
    .join('') + 'Z';

export const box = (x: number, y: number, width: number, height: number, radius = 0): string =>
  polygon(
    [
      [x, y],
      [x + width, y],
      [x + width, y + height],
      [x, y + height],
    ],
    radius,
  );

export const disc = (x: number, y: number, radius: number): string =>
  `M${rounded(x - radius)},${y}a${radius},${radius},0,1,0,${2 * radius},0a${radius},${radius},0,1,0,${-2 * radius},0Z`;

export const ring = (x: number, y: number, radius: number, thickness: number): string =>
  disc(x, y, radius) + disc(x, y, rounded(radius - thickness));

export const frame = (x: number, y: number, width: number, height: number, radius: number, thickness: number): string =>
  box(x, y, width, height, radius) +
  box(x + thickness, y + thickness, width - 2 * thickness, height - 2 * thickness, Math.max(0, radius - thickness));
