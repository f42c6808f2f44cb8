import type { TariffId } from '@/backend_client';
import { Modal, useTheme } from '@/design_system';

import { TariffInfo } from './TariffInfo';

interface Props {
  isVisible: boolean;
  evseTariffId: TariffId | null | undefined;
  onClose: () => void;
}

export const TariffInfoModal = ({ isVisible, evseTariffId, onClose }: Props) => (
  <Modal isVisible={isVisible} onClose={onClose} onBackdropPress={onClose}>
    <TariffInfo evseTariffId={evseTariffId} isLearnMoreButton background={useTheme().theme.color2} />
  </Modal>
);
