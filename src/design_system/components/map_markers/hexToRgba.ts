const digitsOf = (color: string): string => {
  if (color.length === 4) return color.slice(1).replace(/./g, '$&$&');
  return color.length === 7 ? color.slice(1) : '000000';
};

/** "#098ADC" and 0.2 → "rgba(9, 138, 220, 0.2)". Black for a colour that isn't written in hex. */
export const hexToRgba = (color: string, opacity = 1): string => {
  const digits = digitsOf(color);
  const channels = [0, 2, 4].map((from) => parseInt(digits.slice(from, from + 2), 16));
  return `rgba(${channels.join(', ')}, ${opacity})`;
};
