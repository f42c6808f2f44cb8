import { screen } from '@testing-library/react-native';

import type { Tariff } from '@/backend_client';

import { renderInApp } from '../../../../../test/renderInApp';
import { NewPriceAlert } from './NewPriceAlert';

const byTheTime = (price: number) => ({
  priceType: 'pricing based time of usage',
  pricingBasedTouPeriods: [
    { periods: [{ startTime: '00:00', endTime: '00:00', priceComponents: [{ type: 'ENERGY', price }] }] },
  ],
});
const byElements = (price: number) => ({
  priceType: 'pricing based generic',
  pricingElements: { energy: [{ priceComponents: [{ type: 'ENERGY', price }] }] },
});
const byTheKwh = (priceForEnergy: number, more = {}) => ({ priceType: 'duration+energy', priceForEnergy, ...more });

test.each([
  ['of the time of day', byTheTime(0.35), byTheTime(0.55), /Energy 0.55/],
  ['with conditions', byElements(0.35), byElements(0.55), /Energy Standard Rate 0.55/],
  ['in a table, alone', byTheKwh(0.35, { minPrice: 1 }), byTheKwh(0.55, { minPrice: 1 }), /^Fee per kWh: 0.55$/],
  ['where charging was free', undefined, byTheKwh(0.55), /0.55/],
  ['that is none any more', byTheKwh(0.35), undefined, /Free/],
  ['that reads as before', byTheKwh(0.35), byTheKwh(0.35, { description: 'New' }), /0.35/],
])('a new price %s is told', (_, seen, tariff, text) => {
  renderInApp(<NewPriceAlert seen={seen as Tariff} tariff={tariff as Tariff} />);
  expect(screen.getByText(text)).toBeVisible();
});

test('a new price that the backend doesn’t tell isn’t called free', () => {
  renderInApp(<NewPriceAlert seen={byTheKwh(0.35) as Tariff} tariff={undefined} isPriced />);
  expect(screen.getByText('The price cannot be shown.')).toBeVisible();
});

test('the same price is no news', () => {
  const tariff = byTheKwh(0.35) as Tariff;
  renderInApp(<NewPriceAlert seen={tariff} tariff={tariff} />);
  expect(screen.queryByRole('alert')).toBeNull();
});
