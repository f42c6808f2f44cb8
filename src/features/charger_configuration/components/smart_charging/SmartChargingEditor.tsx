/*
 * Lets the driver choose a smart charging mode and saves the outcome to one session or to the
 * charger. The chosen mode selects a form component from a table, and that form hands its finished
 * payload back through onSmartSubmit. Switching off needs no form, so its payload is built here.
 * Both ways end in the same save function, which alone decides what gets updated.
 */
import { type ComponentType, useState } from 'react';

import { hasText } from '@/app/localisation/texts';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargingSession, Currency, PersonalChargePoint } from '@/backend_client';
import { Alert, Select } from '@/design_system';
import { useUpdateSessionMutation } from '@/features/active_session/data/SessionEndpoints';
import { useUpdatePersonalChargePointMutation } from '@/features/home_charging/data/PersonalChargingEndpoints';

import { findSmartChargingMode, SMART_CHARGING_OFF } from '../../data/findSmartChargingMode';
import {
  generateSubmitPayload,
  type SmartChargingSubmitPayload,
} from '../../data/smart_charging/generateSubmitPayload';
import { initialSelection, isSmartChargingOn } from '../../data/smart_charging/initialSelection';
import { useSaveAndGoBack } from '../settings/useSaveAndGoBack';
import { AutoOptmisedForLowestCost } from './modes/AutoOptmisedForLowestCost';
import { DynamicTarrifs } from './modes/DynamicTarrifs';
import { OctopusGo } from './modes/OctopusGo';
import { ScheduleMode } from './modes/ScheduleMode';
import { SolarMode } from './modes/SolarMode';
import { SmartSaveButton } from './SmartSaveButton';
import type { ModeFormProps } from './useModeForm';

/** The form of each mode. The backend may offer a mode that has no form here. */
const FORMS: Partial<Record<string, ComponentType<ModeFormProps>>> = {
  schedule: ScheduleMode,
  'agile-octopus': DynamicTarrifs,
  'octopus-go': OctopusGo,
  'nord-pool-dayahead-prices': AutoOptmisedForLowestCost,
  solar: SolarMode,
};

interface Props {
  personalCharger: PersonalChargePoint;
  /** The session whose own setting is edited, if any. */
  session: ChargingSession | undefined;
  profileCurrency: Currency | undefined;
}

/** The choice of a mode, with that mode's form. */
export const SmartChargingEditor = (props: Props) => {
  const { personalCharger, session } = props;
  const { t } = useTranslation();
  // Worked out on the first render only, so a later refresh of the charger or session doesn't
  // override what the driver has picked.
  const [mode, setMode] = useState(() => initialSelection(props));
  const [updateCharger, chargerUpdate] = useUpdatePersonalChargePointMutation();
  const [updateSession, sessionUpdate] = useUpdateSessionMutation();
  const saveAndGoBack = useSaveAndGoBack();
  const isSaving = chargerUpdate.isLoading || sessionUpdate.isLoading;
  // The presence of a session picks the mutation. A session update takes just the smart_charging
  // part of the payload, while the charger update takes the payload whole.
  const save = (payload: SmartChargingSubmitPayload) =>
    saveAndGoBack(() =>
      session
        ? updateSession({ sessionId: session.id, smartCharging: payload.smart_charging })
        : updateCharger({ id: personalCharger.id, payload }),
    );

  // Undefined for a mode without an entry; unless that mode is the off mode, no form or save
  // button is shown for it. The entries are all different components, so changing the mode
  // unmounts the old form and drops what was entered there.
  const Form = FORMS[mode];
  // With a session, one hint serves whichever mode is chosen. Otherwise the key ends in the mode,
  // such as hint.solar, and hasText guards against a mode that has no such text.
  const hint = `personalAssets:configuration.settings.hint.${session ? 'session-update' : mode}`;
  return (
    <>
      <Select
        label={t('personalAssets:plug-and-charge-mode')}
        items={findSmartChargingMode(personalCharger).map(({ key, label }) => ({ value: key, label }))}
        value={mode}
        setValue={setMode}
      />
      {mode === SMART_CHARGING_OFF ? (
        <SmartSaveButton
          isForOneSession={session !== undefined}
          disabled={!isSmartChargingOn(props)}
          isLoading={isSaving}
          onPress={() => save(generateSubmitPayload({ mode, data: {} }))}
        />
      ) : (
        Form && <Form {...props} mode={mode} onSmartSubmit={save} isLoadingSubmit={isSaving} />
      )}
      {hasText(hint) && <Alert title={t(hint)} />}
    </>
  );
};
