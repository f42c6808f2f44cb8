import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, Icon, Item, useToast } from '@/design_system';
import type { Position } from '@/platform/geolocation/types';
import { useLater } from '@/platform/later_code/useLater';
import { linkHandler } from '@/platform/links/linkHandler';
import { mapsAppsFor } from '@/platform/links/mapsAppsFor';
import { QuestionModal } from '@/shared/confirm/QuestionModal';
import { Portal } from '@/shared/portal/Portal';

/** The choice between the maps apps of this device. */
export const NavigationPopup = ({ position, onClose }: { position: Position; onClose: () => void }) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const apps = useLater(() => mapsAppsFor(position));
  const open = (address: string) => {
    onClose();
    linkHandler.open(address).catch(() => showErrorToast(t('common:generic-error.message')));
  };
  return (
    <Portal>
      <QuestionModal title="Open in Maps" texts={['What app would you like to use?']} onClose={onClose}>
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
      </QuestionModal>
    </Portal>
  );
};
