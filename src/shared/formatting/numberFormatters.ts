import { toServerLanguage } from '@/app/localisation/languageTags';
import type { Translation } from '@/app/localisation/texts';
import type { LocalizationSettings } from '@/backend_client';

import { convertSeconds } from './convertSeconds';
import { plainZero } from './plainZero';
import { separateNumber } from './separateNumber';
import { separatorsOf } from './separatorsOf';

/** Write energies, powers and durations with the operator's decimals and separators, in the user's language. */
export const numberFormatters = (localisation: LocalizationSettings, { t, language }: Translation) => {
  const { decimals = 0 } = localisation;
  const { decimalSeparator = ',', thousandsSeparator } = separatorsOf(localisation);

  const formatNumber = (value: number, digits?: number): string => {
    if (!Number.isFinite(value)) return '-';
    const text = digits === undefined ? String(value) : plainZero(value.toFixed(digits));
    return separateNumber(text, { decimalSeparator, thousandsSeparator });
  };

  return {
    /** With as many decimals as the number has, or as the caller wants. */
    formatNumber,
    /** Takes watt-hours, writes kWh. */
    formatEnergy: (wattHours: number, { omitUnit = false } = {}): string => {
      const value = formatNumber(Math.round((Math.trunc(wattHours) / 1000) * 100) / 100, decimals);
      return omitUnit ? value : t('units:kwh', { value });
    },
    /** Takes watts, writes kW. */
    formatPower: (watts: number, digits = decimals): string =>
      t('units:kw', { value: formatNumber(Math.trunc(watts) / 1000, digits) }),
    formatSeconds: (seconds: number, options?: Omit<Parameters<typeof convertSeconds>[1], 'locale'>): string =>
      convertSeconds(seconds, { ...options, locale: toServerLanguage(language) }),
  };
};
