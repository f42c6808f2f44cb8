import { act, fireEvent, screen } from '@testing-library/react-native';

import type { ProfileFields } from '@/backend_client';
import { ProfileEndpoints } from '@/features/profile/data/ProfileEndpoints';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';

import { renderInApp } from '../../../../../test/renderInApp';
import { setIsAuthenticated } from '../../data/state/authenticationSlice';
import { ProfileVerifyContainer } from './ProfileVerifyContainer';

const mockClose = jest.fn();
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ goBack: mockClose }) }));

const mockVerify = jest.fn();
const mockResend = jest.fn();
const mockFillIn = jest.fn();
jest.mock('../profile_form/DetailsFormContainer', () => ({
  DetailsFormContainer: ({ onSuccess }: { onSuccess: () => void }) => {
    mockFillIn.mockImplementation(onSuccess);
    return null;
  },
}));
const profile = { id: 1, locale: 'en', email: 'anna@charge.demo', phone: '+4930' } as const;
let mockFields: ProfileFields['fields'] = { email: 'verified', phone: 'verified_unique' };
jest.mock('@/app/backend/mobileSdk', () => ({
  getMobileSDK: () => ({
    until() {
      return this;
    },
    profile: () => ({
      createProfileVerify: mockVerify,
      createProfileResendCode: mockResend,
      getProfile: async () => profile,
    }),
    settings: () => ({ getSettingUser: async () => ({ profileFields: { fields: mockFields } }) }),
  }),
}));

jest.useFakeTimers();

/** Opens the container once the profile is known, as the screens that lead to it do. */
const Opened = () => {
  const { profile: known, profileFields } = useProfileStatuses();
  return known && profileFields ? <ProfileVerifyContainer /> : null;
};

/** One second after the other, as each starts the timer of the next. */
const wait = async (seconds: number) => {
  for (let second = 0; second < seconds; second += 1) await act(() => jest.advanceTimersByTimeAsync(1000));
};
const enter = async (code: string) => {
  fireEvent.changeText(screen.getByLabelText('Confirmation code'), code);
  await wait(1);
};

test('e-mail address and phone number are confirmed one after the other', async () => {
  const { store } = renderInApp(<Opened />);
  act(() => void store.dispatch(setIsAuthenticated(true)));
  await wait(1);
  expect(screen.getByRole('progressbar')).toHaveProp('aria-valuenow', 1);

  mockVerify.mockRejectedValueOnce({ message: '', response: { status: 422 } });
  await enter('1234');
  screen.getByText('The code you entered is invalid. Please try again!');
  mockVerify.mockRejectedValueOnce({ message: '', response: { status: 422 } });
  await enter('4321');
  await enter('432');
  await enter('1235');
  expect(mockVerify.mock.calls.map(([{ payload }]) => payload)).toEqual([
    { code: '1234', type: 'email' },
    { code: '4321', type: 'email' },
    { code: '1235', type: 'email' },
  ]);

  screen.getByText('An SMS verification code has been sent to your number');
  await wait(30);
  fireEvent.press(screen.getByText('Resend verification code'));
  await wait(1);
  expect(mockResend).toHaveBeenCalledWith({ payload: { type: 'phone' } });
  screen.getByText('The verification code was re-sent to your phone +4930');
  screen.getByText('You can request a new code in 29s');

  await enter('0000');
  screen.getByText('Thank you! Your E-mail, Phone has been successfully verified.');
  fireEvent.press(screen.getByText('Close'));
  expect(mockClose).toHaveBeenCalled();
});

test('an address that was confirmed by its link needs no code; a lost answer doesn’t call a code wrong', async () => {
  const { store } = renderInApp(<Opened />);
  act(() => void store.dispatch(setIsAuthenticated(true)));
  await wait(1);
  mockVerify.mockRejectedValueOnce({ message: 'Network Error', code: 'ERR_NETWORK' });
  await enter('1234');
  screen.getByText('Unknown error, try again later!');
  const confirm = ProfileEndpoints.util.updateQueryData('getProfile', undefined, (known) => {
    known.email_verified_at = 'now';
  });
  act(() => void store.dispatch(confirm));
  await wait(1);
  screen.getByText('An SMS verification code has been sent to your number');
});

test('a user who only had to fill in their details isn’t told that something was verified', async () => {
  mockFields = { city: 'required' };
  const { store } = renderInApp(<Opened />);
  act(() => void store.dispatch(setIsAuthenticated(true)));
  await wait(1);
  act(() => void mockFillIn());
  await wait(1);
  screen.getByText('Thank you!');
});
