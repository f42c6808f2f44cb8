/*
 * Offers one `save` for two endpoints. `installerMode` picks the installer's mutation, a missing
 * or false one the owner's.
 */
import type { ChargerId, PersonalChargePointUpdate } from '@/backend_client';
import { useUpdatePersonalChargePointMutation } from '@/features/home_charging/data/PersonalChargingEndpoints';

import { useUpdateChargerMutation } from '../../data/BLEInstallerEndpoints';
import { useSaveAndGoBack } from './useSaveAndGoBack';

type Setting = Pick<PersonalChargePointUpdate, 'requires_authorization' | 'light_intensity'>;

/** Saves what both an owner and an installer may change, each by their own right. */
export const useSaveSetting = (id: ChargerId, installerMode: boolean | undefined) => {
  const saveAndGoBack = useSaveAndGoBack();
  // Hooks can't be conditional, so both mutations are set up though one is used. The idle one
  // isn't loading, so `isSaving` can simply join the two.
  const [updateAsOwner, owners] = useUpdatePersonalChargePointMutation();
  const [updateAsInstaller, installers] = useUpdateChargerMutation();
  return {
    save: (payload: Setting) =>
      saveAndGoBack(() => (installerMode ? updateAsInstaller : updateAsOwner)({ id, payload })),
    isSaving: owners.isLoading || installers.isLoading,
  };
};
