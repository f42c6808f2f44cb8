import { buildConfiguration } from '@brand/buildConfiguration';

import { isDevOrQaEnvironment } from '@/app/backend/isQAEnvironment';
import { userStay } from '@/app/state/userStay';
import { useToast } from '@/design_system';
import { asError } from '@/platform/crash_reports/asError';
import { crashReporter } from '@/platform/crash_reports/crashReporter';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { orPaid } from '../../data/processor/orPaid';
import { reportSheetError } from '../../data/processor/troubleReports';

interface Payment {
  currencyCode?: string;
  paymentIntentSecret?: string;
  amount?: number;
  /** The text on the wallet's sheet. */
  labelText: string;
  /** Shown when the sheet fails; the caller tells of a refusal. */
  errorText: string;
}

/** The payments whose sheet is open. Two places may ask for the same one: the "pay" button, and the summary. */
const onSheet = new Set<string>();

/** Has the phone's wallet pay what the backend has prepared. `undefined`: the sheet did not open. */
export const usePlatformPayConfirm = () => {
  const { showErrorToast } = useToast();

  const platformPayNow = async ({ currencyCode, paymentIntentSecret, amount, labelText, errorText }: Payment) => {
    if (!currencyCode || !paymentIntentSecret || !amount || onSheet.has(paymentIntentSecret)) return undefined;
    onSheet.add(paymentIntentSecret);
    const tellFailure = userStay.forThisUser(() => showErrorToast(errorText));
    try {
      const sheet = paymentSheet.payWithWallet(paymentIntentSecret, {
        merchantCountryCode: buildConfiguration.integrationConfiguration.platformPay.merchantCountryCode ?? '',
        currencyCode,
        label: labelText,
        amount: String(amount),
        isTest: isDevOrQaEnvironment,
      });
      const result = await orPaid(paymentIntentSecret, sheet);
      if (result.error) reportSheetError('PlatformPayError', 'PlatformPayErrorMetadata', result.error);
      return result;
    } catch (error) {
      crashReporter.report(asError(error));
      tellFailure();
      return undefined;
    } finally {
      onSheet.delete(paymentIntentSecret);
    }
  };

  return { platformPayNow };
};
