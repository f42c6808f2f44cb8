import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, Typography, useTheme } from '@/design_system';
import { FormBody } from '@/shared/forms/FormBody';
import { FormPage } from '@/shared/forms/FormPage';

import { useBackToTags } from '../tags/useBackToTags';
import { ReadCardForm } from './ReadCardForm';
import { ScanRfId_SVG } from './ScanRfId_SVG';
import { SystemBack } from './SystemBack';

interface Props {
  /** Missing when the card belongs to somebody else. */
  id?: number | null;
  rfidIdTag?: string;
}

/** The outcome of holding a card to the charger. */
export const CompleteRfIdTagSetupContainer = ({ id, rfidIdTag }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const backToTags = useBackToTags();
  return (
    <FormPage style={{ gap: theme.spacingS }}>
      <Typography bold textAlign="center">
        {t(id ? 'rfids:edit-description' : 'rfids:tag-already-registered-error')}
      </Typography>
      <ScanRfId_SVG color={id ? 'success' : 'danger'} />
      {rfidIdTag ? (
        <Typography type="h1" bold textAlign="center">
          {rfidIdTag}
        </Typography>
      ) : null}
      {id ? (
        <ReadCardForm id={id} onDone={backToTags} />
      ) : (
        <FormBody style={{ marginTop: 'auto' }}>
          <SystemBack onPress={backToTags} />
          <Button type="secondary" onPress={backToTags}>
            {t('rfids:cancel-button')}
          </Button>
        </FormBody>
      )}
    </FormPage>
  );
};
