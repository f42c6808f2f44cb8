import type { ScaMeta } from '@/backend_client';
import type { PageNavigation } from '@/platform/web_view/types';

type Page = Pick<ScaMeta, 'successUrl' | 'waitForSuccessUrl'>;

/** False for an empty `successUrl`, with which every address begins. */
export const isAtAddress = (url: string, successUrl: string | null | undefined): boolean =>
  Boolean(successUrl && url.startsWith(successUrl));

/** Whether the user has confirmed the payment on the page of a bank. */
export const isPaymentConfirmed = ({ url, navigationType }: PageNavigation, page: Page): boolean =>
  isAtAddress(url, page.successUrl) && (page.waitForSuccessUrl ? navigationType !== 'formsubmit' : !navigationType);

/** Whether the user has entered a method on the page of a payment processor. */
export const isMethodEntered = ({ url, navigationType }: PageNavigation, page: Page): boolean =>
  isAtAddress(url, page.successUrl) && !(page.waitForSuccessUrl && navigationType === 'formsubmit');

/** Whether the operator's own top-up page has ended. Its last address is a part of its first one. */
export const isReturnAddress = (url: string, startAddress: string): boolean =>
  url !== '' && startAddress.includes(encodeURIComponent(url));
