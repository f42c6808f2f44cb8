import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { Button } from '@/design_system';

interface Props {
  texts: 'rfids' | 'pcid';
  canSave: boolean;
  isBusy: boolean;
  onSave: () => void;
}

export const SaveOrCancel = ({ texts, canSave, isBusy, onSave }: Props) => {
  const { t } = useTranslation();
  const leave = useLeave();
  return (
    <>
      <Button isLoading={isBusy} disabled={!canSave} onPress={onSave}>
        {t(`${texts}:save-button`)}
      </Button>
      <Button type="secondary" disabled={isBusy} onPress={leave}>
        {t(`${texts}:cancel-button`)}
      </Button>
    </>
  );
};
