import { useState } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargerId } from '@/backend_client';
import { ButtonIcon, Typography, useTheme } from '@/design_system';
import { MenuButton } from '@/shared/headers/MenuButton';
import { Portal } from '@/shared/portal/Portal';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import type { HomeCharger } from '../../data/homeChargerRules';
import { ChargerMenu } from './ChargerMenu';
import { useMemberPersonalChargerSettings, useOwnerPersonalChargerSettings } from './chargerSettings';

interface Props {
  personalCharger?: HomeCharger;
  showChargerSettings?: boolean;
}

export const PersonalChargingHeader = ({ personalCharger: charger, showChargerSettings = true }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // Remembers the menu's charger: when that one is removed, its menu must not act on the next.
  const [menu, setMenu] = useState<{ of: ChargerId; isOpen: boolean }>();
  if (menu && menu.of !== charger?.id) setMenu(undefined);
  useFocusCallbacks({ onBlur: () => setMenu(undefined) });
  const ownerEntries = useOwnerPersonalChargerSettings(charger);
  const memberEntries = useMemberPersonalChargerSettings(charger);
  const entries = charger?.isOwner ? ownerEntries : memberEntries;

  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: theme.spacingXS,
        minHeight: 64,
        paddingHorizontal: theme.spacingS,
      }}
    >
      <MenuButton />
      <View style={{ flex: 1 }}>
        <Typography type="h1" heading={1} textAlign="center" numberOfLines={2}>
          {charger?.name || t('personalAssets:titles.add')}
        </Typography>
        {charger?.ownerName && !charger.isOwner ? (
          <Typography type="bodySmall" textAlign="center">
            {`${t('personalAssets:sharing.shared-by')}: ${charger.ownerName}`}
          </Typography>
        ) : null}
      </View>
      {charger && !charger.isTakenAway && showChargerSettings && entries.length > 0 ? (
        <ButtonIcon
          icon="gear"
          accessibilityLabel={t('menu:items.settings')}
          onPress={() => setMenu({ of: charger.id, isOpen: true })}
        />
      ) : (
        <View style={{ width: 32 }} />
      )}
      {menu && (
        <Portal>
          <ChargerMenu
            entries={entries}
            isOpen={menu.isOpen}
            onClose={() => setMenu({ ...menu, isOpen: false })}
            onClosed={() => setMenu(undefined)}
          />
        </Portal>
      )}
    </View>
  );
};
