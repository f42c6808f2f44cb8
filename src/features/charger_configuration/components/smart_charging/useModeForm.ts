import { useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import type { Currency, PersonalChargePoint } from '@/backend_client';
import { useAppForm } from '@/shared/forms/useAppForm';

import type { Edited } from '../../data/smart_charging/Edited';
import { formDefaults, getTargetChargeMinMaxValues, storedWindowPrices } from '../../data/smart_charging/formDefaults';
import { formSchemaOf } from '../../data/smart_charging/formSchemas';
import {
  generateSubmitPayload,
  type SmartChargingSubmitPayload,
} from '../../data/smart_charging/generateSubmitPayload';
import type { SmartChargingFormValues } from '../../data/smart_charging/SmartChargingFormValues';
import { getSolarSettings } from '../../data/smart_charging/solarDefaults';

export interface ModeFormProps extends Edited {
  personalCharger: PersonalChargePoint;
  profileCurrency: Currency | undefined;
  onSmartSubmit: (payload: SmartChargingSubmitPayload) => Promise<void>;
  isLoadingSubmit: boolean;
}

export type SmartForm = UseFormReturn<SmartChargingFormValues>;

/** The values of a mode's form. They are taken once: news of the charger doesn't reset a form that is open. */
export const useModeForm = (props: ModeFormProps, priceThreshold?: number) => {
  const { mode, personalCharger, onSmartSubmit } = props;
  // Prices are saved in the unit that the form has shown, so a currency that is read later must not count.
  const [profileCurrency] = useState(props.profileCurrency);
  const [defaultValues] = useState(() => formDefaults(props, profileCurrency));
  const [storedPrices] = useState(() => storedWindowPrices(props));
  const form = useAppForm<SmartChargingFormValues>({ schema: formSchemaOf(props), defaultValues });
  const [range, setRange] = useState(() => getTargetChargeMinMaxValues(props));
  const solar = getSolarSettings(personalCharger);
  const submit = form.handleSubmit((data) =>
    onSmartSubmit(
      generateSubmitPayload({
        mode,
        data,
        profileCurrency,
        storedPrices,
        ...solar,
        chargetMinMaxValue: range,
        priceThreshold,
      }),
    ),
  );
  return { ...props, ...solar, profileCurrency, form, range, setRange, submit };
};

export type ModeForm = ReturnType<typeof useModeForm>;
