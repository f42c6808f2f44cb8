/*
 * Edits a charger's currents and keep-awake for its owner. The charger is looked up by its id,
 * `useDraft` lays the edits over its stored values, and `PowerFields` reports each change back to
 * the draft. Save sends only the members that differ.
 */
import type { ChargerId } from '@/backend_client';
import { useUpdatePersonalChargePointMutation } from '@/features/home_charging/data/PersonalChargingEndpoints';

import { powerPayload, powerValuesOf } from '../../data/settings/powerValues';
import { PowerFields } from './PowerFields';
import { SaveButton } from './SaveButton';
import { SettingsPage } from './SettingsPage';
import { useDraft } from './useDraft';
import { useHomeCharger } from './useHomeCharger';
import { useSaveAndGoBack } from './useSaveAndGoBack';

export const PersonalChargingConfigurationPowerManagementContainer = ({
  personalChargerId: id,
}: {
  personalChargerId: ChargerId;
}) => {
  const charger = useHomeCharger(id);
  // If a refetch brings other stored values, the draft starts over and unsaved edits are lost;
  // equal values leave it alone.
  const { values, change, changed, isChanged } = useDraft(powerValuesOf(charger));
  const [update, { isLoading }] = useUpdatePersonalChargePointMutation();
  const saveAndGoBack = useSaveAndGoBack();
  return (
    <SettingsPage>
      <PowerFields
        charger={charger}
        canSetMaxCurrent={Boolean(charger?.is_max_current_supported)}
        values={values}
        onChange={change}
      />
      <SaveButton
        disabled={!charger || !isChanged}
        isLoading={isLoading}
        onPress={() => saveAndGoBack(() => update({ id, payload: powerPayload(changed) }))}
      />
    </SettingsPage>
  );
};
