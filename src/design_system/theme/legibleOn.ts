/** The least contrast at which a bold word or a glyph can be made out. */
const LEAST_CONTRAST = 3;
const STEPS = 20;
const HEX = /^#[\da-f]{6}$/i;

const channelsOf = (hex: string) => [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16));
const hexOf = (channels: number[]) => `#${channels.map((each) => each.toString(16).padStart(2, '0')).join('')}`;

const luminance = (hex: string) => {
  const [red = 0, green = 0, blue = 0] = channelsOf(hex).map((each) => (each / 255) ** 2.2);
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05;
};
const contrast = (one: string, other: string) => {
  const ratio = luminance(one) / luminance(other);
  return Math.max(ratio, 1 / ratio);
};

/**
 * The colour itself where it can be read on this ground, else the nearest shade that can. Brands pick their colours for
 * areas: a yellow word on white can't be seen.
 */
export const legibleOn = (ground: string, color: string): string => {
  if (!HEX.test(ground) || !HEX.test(color)) return color;
  const goal = contrast(ground, '#000000') > contrast(ground, '#ffffff') ? 0 : 255;
  let shade = color;
  for (let step = 1; contrast(ground, shade) < LEAST_CONTRAST; step += 1)
    shade = hexOf(channelsOf(color).map((each) => Math.round(each + ((goal - each) * step) / STEPS)));
  return shade;
};
