import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { renderInApp } from '../../../../../test/renderInApp';
import { RfIdEndpoints, setRfIdTagBeingSetUp } from '../../data/RfIdEndpoints';
import { ReadRfIdTagContainer } from './ReadRfIdTagContainer';

let mockIsInView = true;
const mockNavigation = { navigate: jest.fn(), goBack: jest.fn(), isFocused: () => mockIsInView, canGoBack: () => true };
const mockCards = {
  createProfileRfidRegister: jest.fn(),
  deleteProfileRfidRegister: jest.fn(),
  getProfileRfids: jest.fn(async () => []),
};
const mockToast = jest.fn();

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useIsFocused: () => mockIsInView,
  useFocusEffect: () => {},
}));
jest.mock('@/design_system/components/toast/useToast', () => ({ useToast: () => ({ showErrorToast: mockToast }) }));
jest.mock('@/app/backend/mobileSdk', () => ({
  getMobileSDK: () => ({
    until() {
      return this;
    },
    rfid: () => mockCards,
    personal: () => ({ getPersonalChargePointEvseByEvseIdentifier: async () => ({ identifier: '610601' }) }),
  }),
}));
jest.useFakeTimers();

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const answerAfter = (seconds: number, timeout: number) =>
  mockCards.createProfileRfidRegister.mockImplementation(
    () => new Promise((resolve) => setTimeout(resolve, seconds * 1000, { timeout })),
  );
const open = async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const { store, unmount } = renderInApp(<ReadRfIdTagContainer isPersonal personalIdentifier="610601" />);
  await pass(0.1);
  await pass(0.1);
  const pressBack = () => act(async () => void listen.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 }));
  return { store, pressBack, unmount };
};

beforeEach(() => jest.clearAllMocks());

test('the phone’s back button ends the charger’s wait, also one whose answer is still on its way', async () => {
  answerAfter(5, 60);
  const { pressBack } = await open();
  await pressBack();
  await pressBack();
  await pass(1);
  expect(mockCards.deleteProfileRfidRegister).not.toHaveBeenCalled();

  await pass(5);
  expect(mockCards.deleteProfileRfidRegister).toHaveBeenCalledTimes(1);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(/Time left/)).toBeNull();
});

test('a card that is read after the time is over still counts', async () => {
  answerAfter(0, 2);
  const { store } = await open();
  await pass(1);
  await pass(1);
  await pass(1);
  expect(screen.getByText('Try Again')).toBeTruthy();

  await act(async () => store.dispatch(setRfIdTagBeingSetUp({ id: 42, token: '04AA' })));
  await pass(0.1);
  expect(mockNavigation.navigate.mock.calls).toEqual([['CompleteRfIdTagSetup', { id: 42, rfidIdTag: '04AA' }]]);
});

test('a card that is read beneath another screen is named once its user is back', async () => {
  answerAfter(0, 60);
  const { store } = await open();
  await pass(1);
  mockIsInView = false;
  await act(async () => store.dispatch(setRfIdTagBeingSetUp({ id: 42 })));
  await pass(1);
  expect(mockNavigation.navigate).not.toHaveBeenCalled();
  mockIsInView = true;
  await pass(1);
  expect(mockNavigation.navigate).toHaveBeenCalledTimes(1);
});

test('a wait without a time is a failure, and leaving then sends nothing', async () => {
  answerAfter(0, 0);
  await open();
  await pass(1);
  expect(mockToast.mock.calls).toEqual([['Timeout is not set']]);

  fireEvent.press(screen.getByText('Cancel'));
  await pass(1);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  expect(mockCards.deleteProfileRfidRegister).not.toHaveBeenCalled();
});

test.each([
  ['still waits', () => Promise.resolve({ timeout: 60 }), 1],
  ['may wait, for its answer was lost', () => Promise.reject(new Error('Network Error')), 1],
  ['has waited in vain', () => Promise.resolve({ timeout: 1 }), 0],
])('the screen goes while the charger %s', async (_, answer, timesTold) => {
  mockCards.createProfileRfidRegister.mockImplementation(answer);
  const { unmount } = await open();
  await pass(1);
  await pass(1);
  unmount();
  await pass(1);
  expect(mockCards.deleteProfileRfidRegister).toHaveBeenCalledTimes(timesTold);
});

test.each([
  ['its time', 1, () => {}],
  ['the user', 60, () => fireEvent.press(screen.getByText('Cancel'))],
])('a wait that %s ends may have missed the news of a card, so the list is read again', async (_, timeout, end) => {
  answerAfter(0, timeout);
  const { store } = await open();
  void store.dispatch(RfIdEndpoints.endpoints.getRfIdTags.initiate('rfid'));
  await pass(0.5);
  expect(mockCards.getProfileRfids).toHaveBeenCalledTimes(1);
  end();
  await pass(1);
  await pass(1);
  expect(mockCards.getProfileRfids).toHaveBeenCalledTimes(2);
});
