/*
 * Shows a switch for a charging target and, once it is on, a slider with a lower and an upper end.
 * The switch lives in the form, but the range is separate state of the mode's form hook, which
 * adds it to the payload on saving. A mode can pass further controls as children, and these come
 * and go with the slider.
 */
import type { ReactNode } from 'react';
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Slider, Typography, useTheme } from '@/design_system';

import { CHARGER_VALUE_MAX, CHARGER_VALUE_MIN } from '../../../data/smart_charging/formDefaults';
import type { ModeForm } from '../useModeForm';
import { ControllerWithLabel } from './ControllerWithLabel';

const TEXTS = 'personalAssets:configuration.settings';
const STEP = 5;

/** The switch for a target and, while it is on, its range and `children`. */
export const TargetCharge = ({ of: { form, range, setRange }, children }: { of: ModeForm; children?: ReactNode }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isOn = useWatch({ control: form.control, name: 'with_target_charge' });
  // The slider may report one number or an array, so both are flattened to a list and a missing
  // end keeps its present value. With a range of [20, 60], a report of 30 gives [30, 60] and a
  // report of [25, 50] gives [25, 50].
  const move = (moved: number | number[]) => {
    const [lower = range[0], upper = range[1]] = [moved].flat();
    setRange([lower, upper]);
  };
  return (
    <>
      <ControllerWithLabel
        form={form}
        controlName="with_target_charge"
        title={t(`${TEXTS}.switch-texts.target_charge`)}
        description={t(`${TEXTS}.switch-texts.target_charge_description`)}
      />
      {isOn && (
        <>
          <View style={{ flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: theme.spacingS }}>
            <Typography>{t(`${TEXTS}.slider-texts.min`)}</Typography>
            <Typography>{t(`${TEXTS}.slider-texts.max`)}</Typography>
          </View>
          <Slider
            aria-label={t(`${TEXTS}.switch-texts.target_charge`)}
            minimumValue={CHARGER_VALUE_MIN}
            maximumValue={CHARGER_VALUE_MAX}
            step={STEP}
            value={range}
            onValueChange={move}
          />
          {children}
        </>
      )}
    </>
  );
};
