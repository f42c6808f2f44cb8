import { act, screen } from '@testing-library/react-native';

import { setCurrentAppState } from '@/app/state/genericAppState';

import { renderInApp } from '../../../../../test/renderInApp';
import { setIsWaitingForUnlockConnectorResult } from '../../data/personalChargingSlice';
import { UnlockConnectorButton } from './UnlockConnectorButton';

test('a user who locked the phone before the charger had answered can try again', () => {
  const { store } = renderInApp(<UnlockConnectorButton chargePointId={1} evseId="2" />);
  const button = () => screen.getByRole('button');
  act(() => void store.dispatch(setIsWaitingForUnlockConnectorResult(true)));
  expect(button()).toBeDisabled();
  act(() => void store.dispatch(setCurrentAppState('background')));
  act(() => void store.dispatch(setCurrentAppState('active')));
  expect(button()).toBeEnabled();
});
