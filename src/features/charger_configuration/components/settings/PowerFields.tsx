/*
 * Shows the fields for a charger's currents and keep-awake without holding any state. Each edit
 * goes out through `onChange` with just the changed member, and the caller merges it and passes
 * the result back as `values`. The minimum current shows only while keep-awake is on; switching
 * that off hides the field but doesn't clear its value.
 */
import type { ReactNode } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Select } from '@/design_system';
import { SwitchRow } from '@/shared/switch_row/SwitchRow';

import { generateCurrentOptions } from '../../data/settings/generateCurrentOptions';
import type { PowerSettings, PowerValues } from '../../data/settings/powerValues';
import { WithHint } from './WithHint';

const TEXTS = 'personalAssets:configuration.settings';
/**
 * Maximum first, then minimum, as in the call below. It doesn't depend on the charger, so it is
 * built once.
 */
const MINIMUM_CURRENTS = generateCurrentOptions(12, 6);

interface Props {
  charger: PowerSettings | undefined;
  canSetMaxCurrent: boolean;
  values: PowerValues;
  /**
   * The caller must merge, not replace: the switch sends just `{ keepAwake: true }`.
   */
  onChange: (changes: Partial<PowerValues>) => void;
  /** Between the currents and the switch. */
  children?: ReactNode;
}

/** A charger's currents and keep-awake, for its owner and for an installer. */
export const PowerFields = ({ charger, canSetMaxCurrent, values, onChange, children }: Props) => {
  const { t } = useTranslation();
  return (
    <>
      {canSetMaxCurrent && (
        <Select
          label={t(`${TEXTS}.input.power_management`)}
          items={generateCurrentOptions(charger?.allowed_max_current_a, charger?.allowed_min_current_a)}
          value={values.maxCurrent}
          setValue={(maxCurrent) => onChange({ maxCurrent })}
        />
      )}
      {values.keepAwake && (
        <Select
          label={t(`${TEXTS}.title.min_charging_current`)}
          items={MINIMUM_CURRENTS}
          value={values.minCurrent}
          setValue={(minCurrent) => onChange({ minCurrent })}
        />
      )}
      {children}
      <WithHint hint={t(`${TEXTS}.switch-texts.keep_awake`)}>
        <SwitchRow
          title={t(`${TEXTS}.title.keep_awake`)}
          isOn={values.keepAwake}
          onToggle={(keepAwake) => onChange({ keepAwake })}
        />
      </WithHint>
    </>
  );
};
