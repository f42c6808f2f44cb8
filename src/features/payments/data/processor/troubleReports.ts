import { crashReporter } from '@/platform/crash_reports/crashReporter';
import type { ReportDetails } from '@/platform/crash_reports/types';
import type { SheetError } from '@/platform/payment_sheet/types';

/** Reports a problem that the app has dealt with, under a name by which it can be found. */
export const reportTrouble = (name: string, message: string, details: ReportDetails): void =>
  crashReporter.report(Object.assign(new Error(message), { name }), details);

/** Picks members, as the vendor's error may also contain the payment with its secret. */
export const reportSheetError = (name: string, section: string, error: SheetError): void => {
  const { message, code, localizedMessage, stripeErrorCode, declineCode, type } = error;
  reportTrouble(name, message, { [section]: { code, localizedMessage, stripeErrorCode, declineCode, type } });
};
