import type { PropRow } from '../DocPageRecord';

// Rows that many components' tables have.

export const flagRow = (name: string, description: string): PropRow => ({
  name,
  options: 'boolean',
  default: 'false',
  description,
});

export const styleRow = (description: string, type = 'ViewStyle'): PropRow => ({
  name: 'style',
  options: `StyleProp<${type}> | undefined`,
  default: 'undefined',
  description,
});

/** For components that draw a glyph of the icon set or another drawing. */
export const drawingRows: readonly PropRow[] = [
  {
    name: 'customSVG',
    options:
      "{\n  viewBox: string;\n  d: string;\n  fillRule?: 'evenodd' | 'nonzero';\n  clipRule?: 'evenodd' | 'nonzero';\n}",
    description: 'Sets a custom SVG icon, given as a record.',
  },
  { name: 'externalSVG', options: 'ReactElement', description: 'Sets an SVG icon from a file of its own.' },
];

const CORNERS = {
  sharpTopLeftBorder: 'top left',
  sharpTopRightBorder: 'top right',
  sharpBottomLeftBorder: 'bottom left',
  sharpBottomRightBorder: 'bottom right',
};

export const cornerRows = (preset?: string): PropRow[] =>
  Object.entries({ sharpBorder: undefined, ...CORNERS }).map(([name, corner]) => ({
    name,
    options: 'boolean',
    default: preset,
    description: corner
      ? `When true, the ${corner} corner loses its default rounding.`
      : 'When true, the element loses its default corner rounding.',
  }));
