import { useState } from 'react';

import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { latinDigits } from '@/app/localisation/latinDigits';
import type { TextKey } from '@/app/localisation/TextKey';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import { Alert, Button, Input } from '@/design_system';
import { getEvse } from '@/features/locations/data/record/getEvse';
import { useLazyGetLocationByEvseIdentifierQuery } from '@/features/locations/data/record/LocationEndpoints';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { FormBody } from '@/shared/forms/FormBody';
import { useAnnouncement } from '@/shared/forms/useAnnouncement';
import { useVisit } from '@/shared/visit/useVisit';

import { RfIdSetupInstructionsTestIds } from './RfIdSetupInstructionsTestIds';

/** Names the charger that is to read the card, where the operator has no scanner. */
export const ChargerIdEntry = () => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const [lookUp, { isFetching }] = useLazyGetLocationByEvseIdentifierQuery();
  const [typed, setTyped] = useState('');
  const [failure, setFailure] = useState<TextKey>();
  const evseIdentifier = typed.trim();
  useAnnouncement(failure && t(failure));

  const { act } = useVisit();
  const submit = () =>
    act(async (visit) => {
      if (!evseIdentifier) return;
      setFailure(undefined);
      const { data, error } = await lookUp({ evseIdentifier, operatorCountry });
      if (!visit.isHere()) return;
      for (const { id: locationId, zones } of (!error && data?.locations) || []) {
        const evse = getEvse(data?.evseIdentifier ?? evseIdentifier, zones);
        if (evse) return navigation.navigate('ReadRfIdTag', { isPersonal: false, locationId, evseId: evse.id });
      }
      const isUnanswered = error && !getResponseErrorMessage(error);
      setFailure(isUnanswered ? 'common:generic-error.message' : 'session:start.unknown-id.description');
    });

  return (
    <FormBody>
      {failure && (
        <Alert
          type="danger"
          title={t('rfids:titles.error')}
          message={t(failure)}
          testID={RfIdSetupInstructionsTestIds.errorAlert}
        />
      )}
      <Input
        label={t('rfids:charger-id-input-label')}
        placeholder={t('rfids:charger-id-input-placeholder')}
        autoCapitalize="none"
        autoCorrect={false}
        value={typed}
        onChangeText={(text) => setTyped(latinDigits(text))}
        onSubmitEditing={submit}
        disabled={isFetching}
        testID={RfIdSetupInstructionsTestIds.chargerIdInput}
      />
      <Button
        disabled={!evseIdentifier}
        isLoading={isFetching}
        onPress={submit}
        testID={RfIdSetupInstructionsTestIds.submitButton}
      >
        {t('rfids:submit-charger-id-button')}
      </Button>
    </FormBody>
  );
};
