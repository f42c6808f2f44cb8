/*
 * Calls the hook's callback from an effect, as a page would, and reads the last toast for the
 * prices and their order.
 */
import { useEffect } from 'react';

import type { PersonalTariff } from '@/backend_client';

import { renderInApp } from '../../../../../test/renderInApp';
import { useTellNewPrice } from './useTellNewPrice';

const mockTell = jest.fn();
jest.mock('@/design_system/components/toast/useToast', () => ({ useToast: () => ({ showWarningToast: mockTell }) }));

test('the two prices of optimised charging are told, though the table lacks them', () => {
  const pricing = { pricePerKwh: 0.42, priceForEnergyWhenOptimized: 0.31, connectionFee: 1 };
  const tariff = { type: 'optimised dynamic pricing', pricing } as PersonalTariff;
  const Page = () => {
    const tell = useTellNewPrice(tariff);
    useEffect(tell, [tell]);
    return null;
  };
  renderInApp(<Page />);
  // A dot doesn't match a line break, so 0.31 ends one line, 0.42 the very next, and the
  // connection fee of 1 ends the whole text.
  expect(mockTell.mock.lastCall).toEqual([expect.stringMatching(/0\.31\n.*0\.42\n.*1$/)]);
});
