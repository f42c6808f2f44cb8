/*
 * Lists the networks found with an icon for their signal, and leaves it to the parent what a
 * choice leads to. Pulling down and the refresh button run the same `refresh` and share one flag
 * for their progress. The result of a rescan doesn't come back from the call: it arrives as new
 * `networks` props.
 */
import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, Icon, Item, Typography } from '@/design_system';
import { RefreshControl } from '@/platform/pull_to_refresh/RefreshControl';
import type { WifiNetwork } from '@/platform/bluetooth/types';

import { SettingsPage } from '../settings/SettingsPage';
import { getWifiIcon } from './getWifiIcon';

interface Props {
  networks: WifiNetwork[];
  onChoose: (ssid: string) => void;
  onOther: () => void;
  rescan: () => Promise<void>;
}

export const WifiNetworkList = ({ networks, onChoose, onOther, rescan }: Props) => {
  const { t } = useTranslation();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    // Must not reject, or the flag would stay set and the page would go on showing a refresh. The
    // form that renders this list catches failures before they get here.
    await rescan();
    setIsRefreshing(false);
  };
  return (
    <SettingsPage refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}>
      <Typography>{t('ble-onboarding:wifi-connection.choose-description')}</Typography>
      {networks.map(({ ssid, rssi }) => (
        <Item
          key={ssid}
          title={ssid}
          rightElement={<Icon icon={getWifiIcon(rssi)} size="L" />}
          onPress={() => onChoose(ssid)}
        />
      ))}
      <Button onPress={onOther}>{t('ble-onboarding:wifi-connection.titles.other')}</Button>
      <Button type="secondary" isLoading={isRefreshing} onPress={refresh}>
        {t('ble-onboarding:wifi-connection.titles.refresh')}
      </Button>
    </SettingsPage>
  );
};
