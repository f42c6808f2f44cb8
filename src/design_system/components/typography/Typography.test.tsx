import { render, screen } from '@testing-library/react-native';

import { DesignSystemProvider } from '../../theme/DesignSystemProvider';
import { createThemeFactory } from '../../theme/createThemeFactory';
import { Typography, type TypographyProps } from './Typography';

const themeFactory = createThemeFactory((size) => size);

test.each<[family: string, TypographyProps, look: object]>([
  ['Inter', { type: 'h2' }, { fontFamily: 'Inter-Bold', fontSize: 16, lineHeight: undefined }],
  ['Roboto', { type: 'h1' }, { fontFamily: 'Roboto-Semibold', fontSize: 20, lineHeight: 30 }],
  ['Roboto', { bold: true }, { fontFamily: 'Roboto-Bold', fontSize: 14, lineHeight: 21 }],
  ['Roboto', { style: { color: 'red', lineHeight: 9 } }, { color: 'red', lineHeight: 9 }],
])('in %s %j looks as designed', (fontFamily, props, look) => {
  render(
    <DesignSystemProvider theme={themeFactory({ theme: 'LIGHT' }, { fontFamily })}>
      <Typography {...props}>Text</Typography>
    </DesignSystemProvider>,
  );
  expect(screen.getByText('Text')).toHaveStyle(look);
});
