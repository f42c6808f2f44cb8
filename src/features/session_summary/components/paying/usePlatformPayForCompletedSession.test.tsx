import { render } from '@testing-library/react-native';

import type { ChargingSession } from '@/backend_client';

import { usePlatformPayForCompletedSession } from './usePlatformPayForCompletedSession';

let mockIsInView = true;
const mockAsk = jest.fn(async () => undefined);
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
