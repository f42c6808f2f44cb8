/*
 * Checks that the drawer listens to the hardware back button from its opening until it closes. The
 * sheet doesn't really move: the test calls its onAnimate by hand, with 0 for an open stop and -1
 * for closed.
 */
import BottomSheet from '@gorhom/bottom-sheet';
import { act, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { renderInApp } from '../../../../../test/renderInApp';
import { LocationDrawer } from './LocationDrawer';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('./BounceArrow', () => ({ BounceArrow: () => null }));
jest.useFakeTimers();

test('the phone’s back button is the drawer’s only while it is open', async () => {
  const remove = jest.fn();
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  renderInApp(<LocationDrawer selection={undefined} userPosition={undefined} />);
  const sheet = screen.UNSAFE_getByType(BottomSheet);
  const close = jest.spyOn(sheet.instance, 'close');
  const moveTo = (stop: number) => act(async () => sheet.props.onAnimate(0, stop));
  expect(listen).not.toHaveBeenCalled();

  // The handler has to return true, which tells React Native that the press is dealt with;
  // otherwise it would go on to listeners added earlier.
  await moveTo(0);
  expect(listen.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true);
  expect(close).toHaveBeenCalledTimes(1);
  await moveTo(-1);
  expect(remove).toHaveBeenCalledTimes(1);
});
