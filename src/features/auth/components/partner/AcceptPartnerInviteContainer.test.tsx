import { screen } from '@testing-library/react-native';

import { renderInApp } from '../../../../../test/renderInApp';
import { AcceptPartnerInviteContainer } from './AcceptPartnerInviteContainer';

const mockAccept = jest.fn();
jest.mock('@/app/backend/mobileSdk', () => ({
  getMobileSDK: () => ({ until: () => ({ partners: () => ({ createProfileAcceptInvite: mockAccept }) }) }),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useNavigation: () => ({ addListener: () => () => {} }),
  useIsFocused: () => true,
}));

test.each([
  ['a refusal', { message: '', response: { status: 422 } }, /invalid or has been accepted/],
  ['no answer', { message: 'Network Error', code: 'ERR_NETWORK' }, /try again later/],
])('%s says whether the invitation is lost', async (_, error, text) => {
  mockAccept.mockRejectedValue(error);
  renderInApp(<AcceptPartnerInviteContainer code="1-A7F3" />);
  expect(await screen.findByText(text)).toBeVisible();
});
