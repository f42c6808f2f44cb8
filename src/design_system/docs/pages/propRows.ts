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
      "{\n\tviewBox: string;\n\td: string;\n\tfillRule?: 'evenodd' | 'nonzero';\n\tclipRule?: 'evenodd' | 'nonzero';\n}",
    description: 'Set a custom SVG icon as object',
  },
  { name: 'externalSVG', options: 'React.ReactNode', description: 'Set an SVG icon from external file.' },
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
