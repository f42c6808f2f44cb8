import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { renderInApp } from '../../../../test/renderInApp';
import { TileRow } from './TileRow';

test.each([
  ['2,40\u00a0€', true],
  ['$\u00a025.000,00\u00a0COP', false],
])('a sum of %s has room for another figure beside it: %s', (title, expected) => {
  renderInApp(
    <TileRow
      tiles={[
        { size: 'L', title, testID: 'sum' },
        { size: 'L', title: 'Company Couriers' },
      ]}
    />,
  );
  const { flex } = StyleSheet.flatten(screen.getByTestId('sum').props.style);
  expect(flex === 1).toBe(expected);
});
