import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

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

test('a text grows only as far as its longest word fits its line', () => {
  const layOut = (...lines: string[]) =>
    fireEvent(screen.getByText(lines.join('')), 'textLayout', {
      nativeEvent: { lines: lines.map((text) => ({ text })) },
    });
  const { rerender } = render(<Typography style={{ fontSize: 20 }}>Gültig bis 11.02.2027</Typography>);
  layOut('Gültig bis ', '11.02.202', '7');
  expect(screen.getByText(/Gültig/)).toHaveStyle({ fontSize: 18 });
  layOut('Gültig bis ', '11.02.2027');
  expect(screen.getByText(/Gültig/)).toHaveStyle({ fontSize: 18 });
  rerender(<Typography style={{ fontSize: 20 }}>Ohne ein langes Wort, wenn auch ein langer Text</Typography>);
  expect(screen.getByText(/Ohne/)).toHaveStyle({ fontSize: 20 });
  rerender(<Typography style={{ fontSize: 20 }}>Gültig bis 12.02.2027</Typography>);
  expect(screen.getByText(/Gültig/)).toHaveStyle({ fontSize: 18 });
  const window = Dimensions.get('window');
  act(() => Dimensions.set({ window: { ...window, width: 2 * window.width } }));
  expect(screen.getByText(/Gültig/)).toHaveStyle({ fontSize: 20 });

  rerender(<Typography style={{ fontSize: 20 }}>anna@charge.demo</Typography>);
  expect(screen.getByText(/anna/)).toHaveStyle({ fontSize: 20 });
  // This word is too long for any size that can still be read.
  layOut('anna@cha', 'rge.demo');
  expect(screen.getByText(/anna/)).toHaveStyle({ fontSize: 20 });

  rerender(<Typography style={{ fontSize: 20 }}>125.000,50</Typography>);
  layOut('125.00', '0,50');
  expect(screen.getByText(/125/)).toHaveStyle({ fontSize: 12 });
});
