import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Button, Input, Item, Typography } from '@/design_system';
import { SwitchRow } from '@/shared/switch_row/SwitchRow';

import { useRefreshChargerMutation, useUpdateChargerMutation } from '../../data/BLEInstallerEndpoints';
import { selectChargerBeingConfigured } from '../../data/bleInstallerSlice';
import { installationPayload, installationValuesOf, readFuseLimit } from '../../data/settings/powerValues';
import { PowerFields } from '../settings/PowerFields';
import { SaveButton } from '../settings/SaveButton';
import { SettingsPage } from '../settings/SettingsPage';
import { useDraft } from '../settings/useDraft';
import { useSaveAndGoBack } from '../settings/useSaveAndGoBack';
import { WithHint } from '../settings/WithHint';

const TEXTS = 'ble-installer:power-management';
const NONE = 'N/A';

export const BLEInstallerConfigurationPowerManagementContainer = () => {
  const { t } = useTranslation();
  const charger = useAppSelector(selectChargerBeingConfigured);
  const { values, change, startOver, changed, isChanged } = useDraft(installationValuesOf(charger));
  const [update, { isLoading: isSaving }] = useUpdateChargerMutation();
  const [refresh, { isLoading: isRefreshing }] = useRefreshChargerMutation();
  const saveAndGoBack = useSaveAndGoBack();
  const isFuseValid = readFuseLimit(values.fuse) !== undefined;
  const reading = charger?.ble_installer?.ctclamp_value;

  const readAgain = async () => {
    if (charger && !(await refresh(charger.id)).error) startOver();
  };
  const save = async () => {
    if (charger) await saveAndGoBack(() => update({ id: charger.id, payload: installationPayload(changed) }));
  };

  return (
    <SettingsPage>
      <PowerFields charger={charger} canSetMaxCurrent values={values} onChange={change}>
        <Input
          label={t(`${TEXTS}.main_fuse_limit`)}
          keyboardType="number-pad"
          value={values.fuse}
          onChangeText={(fuse) => change({ fuse })}
          error={!isFuseValid}
          errorMessage={isFuseValid ? undefined : t('profile:errors.invalid')}
        />
      </PowerFields>
      <WithHint hint={t(`${TEXTS}.enable_ct_clamp_description`)}>
        <SwitchRow
          title={t(`${TEXTS}.enable_ct_clamp_title`)}
          isOn={values.usesClamp}
          onToggle={(usesClamp) => change({ usesClamp })}
        />
      </WithHint>
      <WithHint hint={`${t(`${TEXTS}.last_updated`)}: ${reading?.timestamp || NONE}`}>
        <Item
          title={t(`${TEXTS}.ct_clamp_readings`)}
          rightElement={<Typography bold>{reading?.value || NONE}</Typography>}
        />
      </WithHint>
      <Button type="secondary" leftIcon="arrows-clockwise" isLoading={isRefreshing} onPress={readAgain}>
        {t(`${TEXTS}.refresh_ct_clamp_reading`)}
      </Button>
      <SaveButton disabled={!isChanged || !isFuseValid} isLoading={isSaving} onPress={save} />
    </SettingsPage>
  );
};
