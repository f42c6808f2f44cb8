import { useTranslation } from '@/app/localisation/useTranslation';
import type { TariffId } from '@/backend_client';
import { Modal, useTheme } from '@/design_system';

import { TariffInfo } from './TariffInfo';

interface Props {
  isVisible: boolean;
  evseTariffId: TariffId | null | undefined;
  onClose: () => void;
}

export const TariffInfoModal = ({ isVisible, evseTariffId, onClose }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <Modal
      isVisible={isVisible}
      onClose={onClose}
      onBackdropPress={onClose}
      label={t('session:start.pricing.info-button')}
    >
      <TariffInfo evseTariffId={evseTariffId} isLearnMoreButton background={theme.color2} />
    </Modal>
  );
};
