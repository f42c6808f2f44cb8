import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, DialogText, DialogTitle, Icon, Item, Modal, useTheme, useToast } from '@/design_system';
import type { Position } from '@/platform/geolocation/types';
import { useLater } from '@/platform/later_code/useLater';
import { linkHandler } from '@/platform/links/linkHandler';
import { mapsAppsFor } from '@/platform/links/mapsAppsFor';
import { Portal } from '@/shared/portal/Portal';

/** The choice between the maps apps of this device. */
export const NavigationPopup = ({ position, onClose }: { position: Position; onClose: () => void }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { showErrorToast } = useToast();
  const apps = useLater(() => mapsAppsFor(position));
  const open = (address: string) => {
    onClose();
    linkHandler.open(address).catch(() => showErrorToast(t('common:generic-error.message')));
  };
  return (
    <Portal>
      <Modal isVisible onClose={onClose} onBackdropPress={onClose}>
        <View style={{ gap: theme.spacingS }}>
          <DialogTitle>Open in Maps</DialogTitle>
          <DialogText>What app would you like to use?</DialogText>
          {apps?.map(({ name, address }) => (
            <Item
              key={name}
              title={name}
              leftElement={<Icon icon="navigation-arrow" size="M" />}
              onPress={() => open(address)}
            />
          ))}
          <Button type="secondary" onPress={onClose}>
            {t('message:cancel')}
          </Button>
        </View>
      </Modal>
    </Portal>
  );
};
