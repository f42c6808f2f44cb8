import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import type { PersonalTariff } from '@/backend_client';

import { renderInApp } from '../../../../../test/renderInApp';
import { useHomePriceLines } from './useHomePriceLines';

test('the two prices of optimised charging are told, though the table lacks them', () => {
  const pricing = { pricePerKwh: 0.42, priceForEnergyWhenOptimized: 0.31, connectionFee: 1 };
  const tariff = { type: 'optimised dynamic pricing', pricing } as PersonalTariff;
  const Page = () => <Text>{useHomePriceLines()(tariff).join('; ')}</Text>;
  renderInApp(<Page />);
  expect(screen.getByText(/0\.31; .*0\.42; .* 1$/)).toBeVisible();
});
