import type { ScaMeta } from '@/backend_client';
import type { PageNavigation } from '@/platform/web_view/types';

type Page = Pick<ScaMeta, 'successUrl' | 'waitForSuccessUrl'>;

/** Every address begins with an empty one: that is no success. */
export const isAtAddress = (url: string, successUrl: string | null | undefined): boolean =>
  Boolean(successUrl && url.startsWith(successUrl));

/** On the page of a bank. */
export const isPaymentConfirmed = ({ url, navigationType }: PageNavigation, page: Page): boolean =>
  isAtAddress(url, page.successUrl) && (page.waitForSuccessUrl ? navigationType !== 'formsubmit' : !navigationType);

/** On the page of a payment processor. */
export const isMethodEntered = ({ url, navigationType }: PageNavigation, page: Page): boolean =>
  isAtAddress(url, page.successUrl) && !(page.waitForSuccessUrl && navigationType === 'formsubmit');

/** The operator's own top-up page carries the address of its end inside that of its start. */
export const isReturnAddress = (url: string, startAddress: string): boolean =>
  url !== '' && startAddress.includes(encodeURIComponent(url));
