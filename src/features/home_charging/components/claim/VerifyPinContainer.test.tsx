import { act } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { api } from '@/app/cache/api';
import { navigateTo } from '@/app/routes/navigateTo';

import { renderInApp } from '../../../../../test/renderInApp';
import type { HomeCharger } from '../../data/homeChargerRules';
import { setFocusPersonalChargerId } from '../../data/personalChargingSlice';
import { PersonalChargingReads } from '../../data/PersonalChargingReads';
import { VerifyPinContainer } from './VerifyPinContainer';

let mockIsInView = false;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => mockIsInView,
  useNavigation: () => ({ isFocused: () => mockIsInView, goBack: () => {}, addListener: () => () => {} }),
}));
jest.mock('@/app/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

test('a user who leaves during a claim is led to their new charger only when they come back', () => {
  const { store, rerender, unmount } = renderInApp(<VerifyPinContainer assetId="601" assetName="Garage" />);
  const value = [{ id: 601 } as HomeCharger];
  act(() => {
    store.dispatch(
      PersonalChargingReads.util.upsertQueryEntries([
        { endpointName: 'getPersonalChargePoints', arg: undefined, value },
      ]),
    );
    store.dispatch(setFocusPersonalChargerId(601));
  });
  expect(navigateTo).not.toHaveBeenCalled();

  mockIsInView = true;
  rerender(
    <Provider store={store}>
      <VerifyPinContainer assetId="601" assetName="Garage" />
    </Provider>,
  );
  expect(navigateTo).toHaveBeenCalledWith('PersonalCharging');
  unmount();
  store.dispatch(api.util.resetApiState());
});
