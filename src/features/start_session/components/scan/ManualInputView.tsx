import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';
import { EnterIdTestIds } from '@/features/locations/components/testIds';
import { FormBody } from '@/shared/forms/FormBody';

import { IdEntry, type IdEntryProps } from './IdEntry';

interface Props extends IdEntryProps {
  goToCameraView: () => void;
  hideBackButton: boolean;
}

export const ManualInputView = ({ goToCameraView, hideBackButton, ...entry }: Props) => {
  const { t } = useTranslation();
  return (
    <FormBody>
      <IdEntry {...entry} inputTestID={EnterIdTestIds.EnterIdInput} buttonTestID={EnterIdTestIds.ContinueButton} />
      <Button
        type="secondary"
        hidden={hideBackButton}
        disabled={entry.isDisabled}
        onPress={goToCameraView}
        testID={EnterIdTestIds.CancelButton}
      >
        {t('rfids:cancel-button')}
      </Button>
    </FormBody>
  );
};
