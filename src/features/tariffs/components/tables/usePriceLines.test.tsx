import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import type { Tariff } from '@/backend_client';

import { renderInApp } from '../../../../../test/renderInApp';
import { usePriceLines } from './usePriceLines';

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

const Page = ({ tariff, isPriced }: { tariff: object | undefined; isPriced: boolean }) => (
  <Text>{usePriceLines()(tariff as Tariff | undefined, isPriced).join('; ')}</Text>
);

test.each([
  ['of the time of day', byTheTime(0.55), true, /^Energy 0.55/],
  ['with conditions', byElements(0.55), true, /^Energy Standard Rate 0.55/],
  ['in a table', byTheKwh(0.55, { minPrice: 1 }), true, /^Fee per kWh: 0.55; .* 1$/],
  ['that is none', undefined, false, /^Free$/],
  ['that the backend doesn’t tell', undefined, true, /^The price cannot be shown.$/],
  ['that is written elsewhere', { priceType: 'pricing based simple text' }, true, /^The price cannot be shown.$/],
])('a price %s has its lines', (_, tariff, isPriced, text) => {
  renderInApp(<Page {...{ tariff, isPriced }} />);
  expect(screen.getByText(text)).toBeVisible();
});

test('a description is no price', () => {
  renderInApp(<Page tariff={byTheKwh(0.35, { description: 'New' })} isPriced />);
  expect(screen.getByText('Fee per kWh: 0.35')).toBeVisible();
});
