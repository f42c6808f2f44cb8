import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';

import { QuestionModal } from '@/shared/confirm/QuestionModal';

export const TransactionInfoModal = ({ description, onClose }: { description: string; onClose: () => void }) => {
  const { t } = useTranslation();
  return (
    <QuestionModal title={t('wallet:transaction-info-title')} texts={[description]} onClose={onClose}>
      <Button type="secondary" leftIcon="check" onPress={onClose}>
        {t('wallet:got-it-button')}
      </Button>
    </QuestionModal>
  );
};
