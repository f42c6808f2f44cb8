import { PaymentTransactionFailureReasonEnum } from '@/backend_client';
import type { PageLoadError } from '@/platform/web_view/types';

const Reason = PaymentTransactionFailureReasonEnum;

const BAD_ADDRESS_CODES = [-1002, -1000];
const PLATFORM_CODES = [-1200, -11, 3, 2, 1, 0];
const PLATFORM_DOMAINS: unknown[] = ['WebKitErrorDomain', 'NSURLErrorDomain'];

export const reasonOfLoadError = ({
  code,
  description,
  domain,
}: PageLoadError): PaymentTransactionFailureReasonEnum => {
  if (BAD_ADDRESS_CODES.includes(code) || /bad url|unsupported url/i.test(description)) return Reason.InvalidPaymentUrl;
  const isOfPlatform =
    PLATFORM_DOMAINS.includes(domain) ||
    PLATFORM_CODES.includes(code) ||
    /ERR_CERT/.test(description) ||
    /ssl error/i.test(description);
  return isOfPlatform ? Reason.PlatformError : Reason.WebviewError;
};

export const reasonOfHttpError = (statusCode: number, isInitialLoad: boolean): PaymentTransactionFailureReasonEnum =>
  isInitialLoad && !(statusCode > 0) ? Reason.NetworkTimeout : Reason.HttpError;

export const isConnectionAbort = ({ code, description }: PageLoadError): boolean =>
  code === -6 || /ERR_CONNECTION_ABORTED/.test(description);

/** An address without its query and fragment, for crash reports: on payment pages those contain tokens. */
export const plainAddress = (address: string | undefined): string => {
  // Some processors send HTML in place of an address, of which nothing is left.
  return /^[a-z][\w+.-]*:[^?#]*/i.exec(address ?? '')?.[0] ?? '';
};
