import { act, screen } from '@testing-library/react-native';

import type { Tariff } from '@/backend_client';

import { renderInApp } from '../../../../../test/renderInApp';
import { CurrentTouPricing } from './CurrentTouPricing';

jest.useFakeTimers({ now: new Date('2026-03-04T05:59:30') });

test('when another period begins, its price takes the place of the one before', () => {
  const period = (startTime: string, endTime: string, price: number) => ({
    startTime,
    endTime,
    priceComponents: [{ type: 'ENERGY', price }],
  });
  const tariff = {
    pricingBasedTouPeriods: [{ periods: [period('00:00', '06:00', 0.35), period('06:00', '00:00', 0.53)] }],
  };
  renderInApp(<CurrentTouPricing tariff={tariff as Tariff} />);
  expect(screen.getByText(/0.35/)).toBeVisible();
  act(() => jest.advanceTimersByTime(31_000));
  expect(screen.getByText(/0.53/)).toBeVisible();
  expect(screen.queryByText(/0.35/)).toBeNull();
});
