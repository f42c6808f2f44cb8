import type { DateFormatTypes } from '@/backend_client';

/** Patterns by the names that the operator's localisation settings use. */
export const DateFormats = {
  DATE_FORMAT_Y_M_D_DASH: 'yyyy-MM-dd',
  DATE_FORMAT_D_M_Y_DASH: 'dd-MM-yyyy',
  DATE_FORMAT_D_M_Y_DOT: 'dd.MM.yyyy',
  DATE_FORMAT_D_M_Y_SLASH: 'dd/MM/yyyy',
  DATE_FORMAT_M_D_Y_SLASH: 'MM/dd/yyyy',
  DATE_FORMAT_Y_M_D_SLASH: 'yyyy/MM/dd',
} as const satisfies Record<DateFormatTypes, string>;
