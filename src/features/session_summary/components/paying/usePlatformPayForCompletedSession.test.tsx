import { act, render, renderHook } from '@testing-library/react-native';

import { useLastingWork } from '@/app/state/useLastingWork';
import type { ChargingSession } from '@/backend_client';

import { payingOf } from '../../data/paying/payingRules';
import { usePlatformPayForCompletedSession } from './usePlatformPayForCompletedSession';

let mockIsInView = true;
const mockAsk = jest.fn((): Promise<undefined> => Promise.resolve(undefined));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsInView }));
jest.mock('./useAskWallet', () => ({ useAskWallet: () => mockAsk }));

const session = {
  paymentMethodType: 'wallet',
  paymentStatus: 'pending',
  amountDue: 5,
  scaPendingTransaction: { walletType: 'applepay' },
} as ChargingSession;

const Summary = ({ isLoading }: { isLoading: boolean }) => {
  usePlatformPayForCompletedSession({ session, sessionLoading: isLoading });
  return null;
};

test('the phone’s wallet waits for a driver who has gone elsewhere while the summary was read', () => {
  const { rerender } = render(<Summary isLoading />);
  mockIsInView = false;
  rerender(<Summary isLoading={false} />);
  expect(mockAsk).not.toHaveBeenCalled();
  mockIsInView = true;
  rerender(<Summary isLoading={false} />);
  expect(mockAsk).toHaveBeenCalledTimes(1);
});

test('a driver who has closed the wallet, to pay with a card, isn’t asked by the wallet again', async () => {
  mockAsk.mockClear();
  const { alone } = renderHook(() => useLastingWork(payingOf(session.id))).result.current;
  let closeWallet = () => {};
  act(() => void alone(() => new Promise<void>((resolve) => (closeWallet = resolve))));
  const { rerender } = render(<Summary isLoading={false} />);
  await act(async () => closeWallet());
  rerender(<Summary isLoading />);
  rerender(<Summary isLoading={false} />);
  expect(mockAsk).not.toHaveBeenCalled();
});

test('while the wallet is open, no other payment of the session can begin', () => {
  mockAsk.mockReturnValueOnce(new Promise(() => {}));
  render(<Summary isLoading={false} />);
  expect(renderHook(() => useLastingWork(payingOf(session.id))).result.current.isRunning).toBe(true);
});
