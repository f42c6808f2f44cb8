import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';

import { useLastingWork } from '@/app/state/useLastingWork';
import type { PaymentMethod } from '@/backend_client';

import { openPayments } from '@/features/payments/data/wallet/openPayments';

import { renderInApp } from '../../../../../test/renderInApp';
import { payingOf } from '../../data/paying/payingRules';
import { ChangeSessionPaymentMethodContainer } from './ChangeSessionPaymentMethodContainer';

const METHODS = ['Visa', 'Mastercard'].map((name, id) => ({ id, name, methodType: 'card' }) as PaymentMethod);

const mockLeave = jest.fn();
jest.mock('@/app/routes/useLeave', () => ({ useLeave: () => mockLeave }));
let mockRefuse = () => {};
const mockSession = { id: '1', paymentMethodId: 7, paymentStatus: 'failed' };
const mockSessions = {
  getSessionBySessionIdApplicablePaymentMethods: async () => METHODS,
  getSessionBySessionId: async () => ({ session: { ...mockSession } }),
  updateSession: jest.fn(
    () =>
      new Promise((_, reject) => {
        mockRefuse = () => reject(Object.assign(new Error(), { response: { status: 405, data: { message: 'No' } } }));
      }),
  ),
};
jest.mock('@/app/backend/mobileSdk', () => ({
  getMobileSDK: () => ({ until: () => ({ sessions: () => mockSessions }) }),
}));
jest.mock('@/app/routes/useAppNavigation', () => ({ useAppNavigation: () => ({ isFocused: () => true }) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.useFakeTimers();

const press = async (name: string) => {
  const button = await screen.findByText(name);
  // A sheet ignores presses while it opens.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await act(async () => fireEvent.press(button));
};
const refuse = async () => {
  await act(async () => mockRefuse());
  await act(() => jest.advanceTimersByTimeAsync(100));
};

test('a refusal isn’t shown under the question about the method that was chosen next', async () => {
  renderInApp(<ChangeSessionPaymentMethodContainer sessionId="1" />);
  await press('Visa');
  await press('Confirm');
  await press('Mastercard');
  await refuse();
  expect(screen.getByText('Pay via "Mastercard"')).toBeVisible();

  await press('Confirm');
  await refuse();
  expect(screen.getByText('Try Again')).toBeVisible();
});

test('no other method is charged beside a transfer whose user has left the bank’s page after a yes', async () => {
  mockSessions.updateSession.mockClear();
  const { store } = renderInApp(<ChangeSessionPaymentMethodContainer sessionId="1" />);
  store.dispatch(openPayments.keep(payingOf('1'), { isAtTheirBank: true }));
  await press('Visa');
  await press('Confirm');
  mockSession.paymentStatus = 'paid';
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(mockLeave).toHaveBeenCalled();
  expect(mockSessions.updateSession).not.toHaveBeenCalled();
});

test('no other method is charged while an account is being debited, whose form the user has left', async () => {
  const Debit = () => {
    const { alone } = useLastingWork(payingOf('1'));
    useEffect(() => void alone(() => new Promise(() => {})), [alone]);
    return null;
  };
  renderInApp(
    <>
      <Debit />
      <ChangeSessionPaymentMethodContainer sessionId="1" />
    </>,
  );
  await press('Visa');
  expect(screen.getByRole('button', { busy: true })).toBeVisible();
});
