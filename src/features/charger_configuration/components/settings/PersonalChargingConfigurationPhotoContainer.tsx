/*
 * Replaces a charger's photo. A press on the picture asks for gallery or camera, `pickFrom` keeps
 * the chosen image's URI in `picked`, and the picture shows it as a preview. Nothing is sent until
 * Save wraps that image in a form and passes it to the update.
 */
import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargerId } from '@/backend_client';
import { Alert, HomeCharger, homeChargerPicture, useToast } from '@/design_system';
import { useUpdatePersonalChargePointMutation } from '@/features/home_charging/data/PersonalChargingEndpoints';
import { showAlert } from '@/platform/dialogs/showAlert';
import { photoForm } from '@/platform/photos/photoForm';
import { type PhotoSource, pickPhoto } from '@/platform/photos/pickPhoto';

import { SaveButton } from './SaveButton';
import { SettingsPage } from './SettingsPage';
import { useSaveAndGoBack } from './useSaveAndGoBack';

interface Props {
  personalChargerId: ChargerId;
  photo?: string | null;
}

export const PersonalChargingConfigurationPhotoContainer = ({ personalChargerId: id, photo }: Props) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  // Undefined until a photo is picked; meanwhile the picture shows the stored `photo` and Save is
  // disabled.
  const [picked, setPicked] = useState<string>();
  // Kept by hand because it also covers the building of the form, during which the mutation isn't
  // loading yet.
  const [isSaving, setIsSaving] = useState(false);
  const [update] = useUpdatePersonalChargePointMutation();
  const saveAndGoBack = useSaveAndGoBack();

  // An outcome other than these three changes nothing and shows no toast, so an earlier pick
  // survives.
  const pickFrom = async (source: PhotoSource) => {
    const answer = await pickPhoto(source);
    if (answer.outcome === 'picked') setPicked(answer.uri);
    if (answer.outcome === 'refused') showErrorToast(t('common:permission-denied.message'));
    if (answer.outcome === 'failed') showErrorToast(t('common:generic-error.message'));
  };
  const chooseSource = () =>
    showAlert('', t('common:choose-an-option'), [
      { text: t('common:gallery'), onPress: () => void pickFrom('gallery') },
      { text: t('common:camera'), onPress: () => void pickFrom('camera') },
      { text: t('message:cancel'), style: 'cancel' },
    ]);
  const save = async () => {
    if (!picked) return;
    await saveAndGoBack(() => {
      setIsSaving(true);
      // The file is named after the present time. If `photoForm` rejects, the update is skipped
      // and the error reaches the catch in `useSaveAndGoBack`, ending in the same toast as a
      // failed request. `finally` clears the loading state in each case.
      return photoForm('photo', picked, `${new Date().toISOString()}.jpg`)
        .then((payload) => update({ id, payload }))
        .finally(() => setIsSaving(false));
    });
  };

  return (
    <SettingsPage>
      <HomeCharger
        type="primary"
        shouldPulse
        image={homeChargerPicture(picked ?? photo)}
        aria-label={t('personalAssets:configuration.input-texts.photo')}
        onPress={chooseSource}
      />
      <SaveButton disabled={!picked} isLoading={isSaving} onPress={save} />
      <Alert title={t('personalAssets:configuration.input-texts.photo-description')} />
    </SettingsPage>
  );
};
