import { screen } from '@testing-library/react-native';

import type { ChargingSession } from '@/backend_client';

import { renderInApp } from '../../../../../test/renderInApp';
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
    totalAmount: 2.24,
    currencyId: 1,
    electricityCost: 1.5,
    electricityCostCurrencyId: 1,
  } as ChargingSession;
  renderInApp(
    <HomeSummaryBlocks {...{ session }} charger={undefined} receiptUrl={undefined} isHistory hasFailedBefore />,
  );
  expect(screen.getByText('Your SEPA transfer is being processed.')).toBeVisible();
  expect(screen.getByText('Close')).toBeVisible();
  // Its charger has left the reader's list, and what they paid there hasn't changed.
  expect(screen.getByText(/2[.,]24/)).toBeVisible();
});
