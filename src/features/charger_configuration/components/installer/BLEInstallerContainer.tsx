import { useState } from 'react';
import { FlatList } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Alert, Button, useTheme } from '@/design_system';
import { useOwnedTimer } from '@/design_system/timers/useOwnedTimer';
import { insistOnAndroidPermissions } from '@/platform/bluetooth/requestAndroidPermissions';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { selectBleDevices } from '../../data/bleInstallerSlice';
import { useAdapterWatch } from '../bluetooth/useAdapterWatch';
import { BLEInstallerHeader } from './BLEInstallerHeader';
import { BLEInstallerItem } from './BLEInstallerItem';
import { BLEInstallerNoBluetoothView } from './BLEInstallerNoBluetoothView';
import { useDiscovery } from './useDiscovery';

/** While it switches, a Bluetooth adapter reports several states in a row: the app waits for the last. */
const SETTLE_TIME = 1000;

/** The installer's tab: the chargers nearby. */
export const BLEInstallerContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const devices = useAppSelector(selectBleDevices);
  const { state, discover, stop } = useDiscovery();
  const [isOn, setIsOn] = useState<boolean>();
  const settle = useOwnedTimer();
  useAdapterWatch((isOnNow) => settle.start(() => setIsOn(isOnNow), SETTLE_TIME));
  useFocusCallbacks({ onFocus: () => void (isOn && discover()), onBlur: stop });

  if (isOn === undefined) return <ScreenContainerView showLoading />;
  return (
    <>
      <BLEInstallerHeader />
      {isOn ? (
        <ScreenContainerView style={{ gap: theme.spacingS }}>
          {state === 'nothing-found' && <Alert title={t('ble-installer:main.nothing-to-show')} />}
          {state === 'failed' && <Alert type="danger" title={t('ble-installer:main.error')} />}
          <FlatList
            data={devices}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <BLEInstallerItem item={item} />}
            contentContainerStyle={{ gap: theme.spacingS }}
            showsVerticalScrollIndicator={false}
          />
          <Button isLoading={state === 'searching'} onPress={() => insistOnAndroidPermissions().then(discover)}>
            {t('ble-onboarding:wifi-connection.titles.refresh')}
          </Button>
          <Alert title={t('ble-installer:main.subtitle')} />
        </ScreenContainerView>
      ) : (
        <BLEInstallerNoBluetoothView />
      )}
    </>
  );
};
