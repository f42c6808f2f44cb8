import { type ISchema, mixed, object, string } from 'yup';

import { t } from '@/app/localisation/texts';

import type { Edited } from './Edited';
import { readTypedPrice } from './shownPrice';
import type { SmartChargingFormValues } from './SmartChargingFormValues';

export const arePricesShown = (values: SmartChargingFormValues): boolean =>
  Boolean(values.with_track_cost) && !values.with_solar;

const windowPrice = (noNumber: string) =>
  mixed<number | string>().test((typed, { parent, createError }) => {
    if (!arePricesShown(parent as SmartChargingFormValues)) return true;
    const price = readTypedPrice(typed);
    if (Number.isNaN(price)) return createError({ message: noNumber });
    return price > 0 || createError({ message: t('message:error.positive') });
  });

const tariff = string().required(() => t('personalAssets:configuration.settings.select-texts.required'));

/** All other values come from controls that can't give a wrong one. */
const RULES: Partial<Record<string, ISchema<SmartChargingFormValues>>> = {
  'agile-octopus': object({ dynamic_octopus_rates_integration_id: tariff }),
  'octopus-go': object({ off_peak_rates_integration_id: tariff }),
  schedule: object({
    first_window_price: windowPrice('First window price must be a number'),
    second_window_price: windowPrice('Second window price must be a number'),
  }),
};

const SmartConfigurationSchema = object({});

/** Tariffs and prices are the charger's: for one session they are neither shown nor sent. */
export const formSchemaOf = ({ mode, session }: Pick<Edited, 'mode' | 'session'>): ISchema<SmartChargingFormValues> =>
  (session ? undefined : RULES[mode]) ?? SmartConfigurationSchema;
