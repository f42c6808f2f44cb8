import { screen } from '@testing-library/react-native';

import type { ChargingSession } from '@/backend_client';

import { renderInApp } from '../../../../../test/renderInApp';
import { SessionStatisticLabels } from '../session/SessionStatisticLabels';
import { HomeSummaryBlocks } from './HomeSummaryBlocks';

jest.mock('@/app/routes/useAppNavigation', () => ({ useAppNavigation: () => ({}) }));
jest.mock('@/app/routes/useLeave', () => ({ useLeave: () => () => {} }));
// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

test('a session whose transfer is on its way says so, and is shown as it was', () => {
  const session = {
    id: '1',
    status: 'finished',
    isPersonal: true,
    paymentStatus: 'failed',
    isProcessingBankTransfer: true,
    energy: 7000,
  } as ChargingSession;
  renderInApp(
    <HomeSummaryBlocks {...{ session }} charger={undefined} receiptUrl={undefined} isHistory isPayer hasFailedBefore />,
  );
  expect(screen.getByText('Your SEPA transfer is being processed.')).toBeVisible();
  expect(screen.getByText('Close')).toBeVisible();
});

test.each([
  ['paid there, by who may no longer use it', 2.24, false, /2[.,]24/],
  ['cost in electricity, before the charger had a tariff', 0, true, /1[.,]5/],
])('a session shows what it %s', (_, totalAmount, hasTariff, amount) => {
  const cost = { electricityCost: 1.5, electricityCostCurrencyId: 1 };
  const session = { id: '1', totalAmount, currencyId: 1, ...cost } as ChargingSession;
  renderInApp(<SessionStatisticLabels session={session} hasTariff={hasTariff} />);
  expect(screen.getByText(amount)).toBeVisible();
});
