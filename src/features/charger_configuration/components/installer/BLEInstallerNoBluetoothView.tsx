import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { BLEScreenState } from '../../data/bluetooth/bleScreenStates';
import { BluetoothStateView } from '../bluetooth/BluetoothStateView';

export const BLEInstallerNoBluetoothView = () => (
  <ScreenContainerScrollView>
    <BluetoothStateView state={BLEScreenState.NOT_ENABLED} />
  </ScreenContainerScrollView>
);
