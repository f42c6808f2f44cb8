import { PaymentProcessorTypeEnum, type QorPayMessage } from '@/backend_client';
import type { PageMessage } from '@/platform/web_view/types';

import type { ProcessorType } from './processorRules';

export const isQorPayProcessor = (type: ProcessorType | undefined): boolean => type === PaymentProcessorTypeEnum.QorPay;

const MEMBERS = ['code', 'request_id', 'profile_id', 'brand'] as const;

const parseQorPayMessage = (text: string): QorPayMessage | undefined => {
  try {
    const message = JSON.parse(text) as QorPayMessage;
    return MEMBERS.every((member) => message[member]) ? message : undefined;
  } catch {
    return undefined;
  }
};

const isQorPaySuccess = ({ code }: QorPayMessage): boolean => code === 'GW00';

/** The page's message, if it tells of a new card. */
export const handleQorPayWebViewMessage = ({ text }: PageMessage): QorPayMessage | undefined => {
  const message = parseQorPayMessage(text);
  return message && isQorPaySuccess(message) ? message : undefined;
};

/** The page posts its result to its own window; this script passes it on to the app. */
export const getQorPayInjectedScript = (): string => `window.addEventListener('message', function (event) {
  window.ReactNativeWebView.postMessage(typeof event.data === 'string' ? event.data : JSON.stringify(event.data));
});`;
