import { act, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { renderInApp } from '../../../../../test/renderInApp';
import { AcceptPartnerInviteContainer } from './AcceptPartnerInviteContainer';

let mockIsInView = true;
let mockParams = {};
const mockAccept = jest.fn();
jest.mock('@/app/backend/mobileSdk', () => ({
  getMobileSDK: () => ({ until: () => ({ partners: () => ({ createProfileAcceptInvite: mockAccept }) }) }),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useNavigation: () => ({ addListener: () => () => {} }),
  useIsFocused: () => mockIsInView,
  useRoute: () => ({ params: mockParams }),
}));

test.each([
  ['a refusal', { message: '', response: { status: 422 } }, /invalid or has been accepted/],
  ['a closed backend', { message: '', response: { status: 503 } }, /try again later/],
  ['a busy backend', { message: '', response: { status: 429 } }, /try again later/],
  ['no answer', { message: 'Network Error', code: 'ERR_NETWORK' }, /try again later/],
])('%s says whether the invitation is lost', async (_, error, text) => {
  mockAccept.mockRejectedValue(error);
  renderInApp(<AcceptPartnerInviteContainer code="1-A7F3" />);
  expect(await screen.findByText(text)).toBeVisible();
});

test('a user who comes back from another screen still reads what became of the invitation', async () => {
  mockAccept.mockResolvedValue({ partnerName: 'Acme' });
  const { store, rerender } = renderInApp(<></>);
  const show = (isInView: boolean, code = '1-A7F3') => {
    mockIsInView = isInView;
    rerender(
      <Provider store={store}>
        <AcceptPartnerInviteContainer code={code} />
      </Provider>,
    );
  };
  show(true);
  await screen.findByText('Thank you!');
  await act(async () => show(false));
  await act(async () => show(true));
  expect(screen.getByText('Thank you!')).toBeVisible();

  mockParams = { code: '2-B8G4' };
  await act(async () => show(true, '2-B8G4'));
  expect(mockAccept).toHaveBeenLastCalledWith(expect.objectContaining({ payload: { code: '2-B8G4' } }));
});
