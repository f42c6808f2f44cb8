import {
  type PaymentMethodIntent,
  PaymentTransactionFailureReasonEnum,
  PspStatusEnum,
  type QorPayMessage,
  type TransactionFailureReport,
} from '@/backend_client';
import { crashReporter } from '@/platform/crash_reports/crashReporter';
import { isIOS } from '@/platform/device/operatingSystem';
import type { PageHttpError, PageLoadError, PageMessage, PageNavigation } from '@/platform/web_view/types';

import { isWorldline, type ProcessorType } from '../processor/processorRules';
import { handleQorPayWebViewMessage, isQorPayProcessor } from '../processor/qorPay';
import { isAtAddress, isMethodEntered } from '../processor/successAddresses';
import { reportTrouble } from '../processor/troubleReports';
import { isConnectionAbort, reasonOfHttpError, reasonOfLoadError, plainAddress } from './pageFailures';

export type PageStage = 'page' | 'processing' | 'failed';

export interface PageOwner {
  show: (stage: PageStage) => void;
  /** Called when the user has entered a method. */
  submit: (message?: QorPayMessage) => void;
  leave: () => void;
  markFailed: (transactionId: number, report: TransactionFailureReport) => void;
  readStatus: (transactionId: number) => Promise<PspStatusEnum>;
}

type Metadata = Omit<TransactionFailureReport['metadata'], 'platform'>;

const FIRST_LOAD_MS = 30_000;
const TIMED_OUT = 'WebView initial load timeout after 30 seconds';
const platform = isIOS ? 'ios' : 'android';

/** Follows the processor's page for one new method to its end: one success or one failure, never more. */
export const followMethodPage = (
  intent: PaymentMethodIntent,
  processor: ProcessorType | undefined,
  owner: PageOwner,
) => {
  const { transaction_id: transactionId, redirectUrl = '' } = intent;
  let isOver = false;
  let hasLoaded = false;
  let hasAskedBackend = false;

  const note = (message: string, { url, ...details }: { url?: string } & Record<string, unknown> = {}) =>
    crashReporter.leaveBreadcrumb(message, { transactionId, ...details, ...(url && { url: plainAddress(url) }) });

  const end = (stage: PageStage): boolean => {
    if (isOver) return false;
    isOver = true;
    owner.show(stage);
    return true;
  };
  const succeed = (message?: QorPayMessage) => {
    if (end('processing')) owner.submit(message);
  };
  const fail = (failureReason: PaymentTransactionFailureReasonEnum, metadata: Metadata) => {
    if (!end('failed')) return;
    if (transactionId) owner.markFailed(transactionId, { failureReason, metadata: { ...metadata, platform } });
    owner.leave();
  };

  const readStatus = async (): Promise<PspStatusEnum> => {
    try {
      if (transactionId) return await owner.readStatus(transactionId);
      note('WebViewPaymentMethod: could not verify transaction status');
    } catch {
      note('WebViewPaymentMethod: error verifying transaction status');
    }
    return PspStatusEnum.Rejected;
  };

  /** One processor aborts connections even when all went well, so this asks the backend. */
  const checkAbort = async ({ code, description, url, isLoading }: PageLoadError) => {
    const report = (name: string, section: string) =>
      reportTrouble(name, description || 'ERR_CONNECTION_ABORTED', {
        [section]: {
          code,
          description,
          url: plainAddress(url),
          loading: isLoading,
          hasAttemptedBackendVerification: hasAskedBackend,
        },
      });
    report('WebViewConnectionError', 'Worldline ERR_CONNECTION_ABORTED');
    if (isAtAddress(url, intent.successUrl)) return succeed();
    if (hasAskedBackend) return void end('failed');

    hasAskedBackend = true;
    // Stops the time-out, which would mark a card as failed that the backend may just have accepted.
    hasLoaded = true;
    owner.show('processing');
    const status = await readStatus();
    if (isOver) return;
    if (status === PspStatusEnum.Successful) return succeed();
    if (status === PspStatusEnum.Pending) {
      note('WebViewConnectionError - Reloading WebView');
      return owner.show('page');
    }
    end('failed');
    if (status === PspStatusEnum.Rejected) {
      report(
        'WebViewConnectionError - Backend transaction verification failed',
        'Worldline Backend transaction verification failed',
      );
    }
  };

  return {
    /** Starts the time-out for the first page, and returns the function that stops it. */
    start: (): (() => void) => {
      const timer = setTimeout(() => {
        if (!transactionId || hasLoaded || isOver) return;
        note(TIMED_OUT, { url: redirectUrl });
        fail(PaymentTransactionFailureReasonEnum.NetworkTimeout, { url: redirectUrl, errorMessage: TIMED_OUT });
      }, FIRST_LOAD_MS);
      return () => clearTimeout(timer);
    },

    onLoadEnd: (): void => {
      hasLoaded = true;
    },

    onNavigation: (navigation: PageNavigation): void => {
      const { url, isLoading: loading, navigationType } = navigation;
      if (isWorldline(processor)) note('WebViewPaymentMethod URL Navigation', { url, loading, navigationType });
      // With this processor only the page's message contains the card to save.
      if (!isQorPayProcessor(processor) && isMethodEntered(navigation, intent)) succeed();
    },

    onMessage: (message: PageMessage): void => {
      const result = handleQorPayWebViewMessage(message);
      if (result) succeed(result);
    },

    onHttpError: ({ statusCode, description, url }: PageHttpError): void => {
      if (isOver) return;
      const isInitialLoad = !hasLoaded;
      const reason = reasonOfHttpError(statusCode, isInitialLoad);
      if (transactionId) {
        note('WebView HTTP error detected', { statusCode, description, url, isInitialLoad, categorizedAs: reason });
      } else note('WebView HTTP error with no transaction ID', { statusCode, description });
      fail(reason, { httpStatusCode: String(statusCode), errorMessage: description || 'HTTP error', url: url || '' });
    },

    onLoadError: (error: PageLoadError): void => {
      if (isOver) return;
      if (isWorldline(processor) && isConnectionAbort(error)) return void checkAbort(error);
      const { code, description, url, domain = '' } = error;
      const failureReason = reasonOfLoadError(error);
      const metadata = { errorCode: String(code), errorMessage: description || '', url: url || '', domain };
      if (transactionId) note('WebView error detected', { failureReason, ...metadata, platform });
      else note('WebView error with no transaction ID', { code, description });
      fail(failureReason, metadata);
    },
  };
};
