/*
 * Shows two price inputs side by side, each labelled with the hours it applies to. The labels are
 * built from the watched start and end times, so they change as the driver moves the schedule. A
 * typed decimal comma is replaced by a dot before it is stored, so '0,25' becomes '0.25', and that
 * write asks for validation only after the form has been submitted once.
 */
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { Currency } from '@/backend_client';
import { useTheme } from '@/design_system';
import { getTimeAsString } from '@/shared/formatting/getTimeAsString';
import { FormInput } from '@/shared/forms/FormInput';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';

import { shownPriceSign } from '../../../data/smart_charging/shownPrice';
import type { SmartForm } from '../useModeForm';

/** The price of electricity outside the schedule, and inside it. */
export const WindowPrices = ({ form, currency }: { form: SmartForm; currency: Currency }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatTime } = useDateTimeFormat();
  const [start, end] = useWatch({ control: form.control, name: ['start_time', 'end_time'] }).map(
    (time) => time && formatTime(getTimeAsString(time)),
  );
  // The first price runs from the end of the schedule round to its start. For a schedule from
  // 23:00 to 07:00 it covers 07:00-23:00, and the second covers 23:00-07:00.
  const windows = [
    { name: 'first_window_price', interval: `${end}-${start}` },
    { name: 'second_window_price', interval: `${start}-${end}` },
  ] as const;
  return (
    <View style={{ flexDirection: 'row', gap: theme.spacingS }}>
      {windows.map(({ name, interval }) => (
        <FormInput
          key={name}
          form={form}
          name={name}
          label={t('personalAssets:configuration.settings.title.price', { interval })}
          keyboardType="numeric"
          suffixText={t('units:pkwh', { value: shownPriceSign(currency) })}
          onChangeText={(typed) =>
            form.setValue(name, typed.replace(',', '.'), { shouldValidate: form.formState.isSubmitted })
          }
          style={{ flex: 1 }}
        />
      ))}
    </View>
  );
};
