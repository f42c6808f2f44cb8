import type { Day } from '@/backend_client';
import { DateFormats } from '@/shared/formatting/DateFormats';
import { parseDate } from '@/shared/formatting/parseDate';

/** The day of a moment on the device's clock, as the backend names days. */
export const formatToYMD = (date: Date): Day => parseDate(date, DateFormats.DATE_FORMAT_Y_M_D_DASH);
