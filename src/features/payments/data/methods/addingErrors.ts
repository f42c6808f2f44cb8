import { answerOf, type Failure } from '@/app/cache/answerOf';
import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import type { Translate } from '@/app/localisation/texts';

export interface ErrorDetails {
  title?: string;
  message?: string;
}

/** Why a new method was not saved. */
export const getPaymentErrorDetails = (error: Failure | undefined, t: Translate): ErrorDetails => ({
  message: answerOf(error).status === 422 ? getResponseErrorMessage(error)?.message : t('addPaymentMethod:error'),
});

/** Why adding a method could not begin. */
export const getPaymentIntentErrorDetails = (error: Failure | undefined, t: Translate): ErrorDetails => {
  const { status } = answerOf(error);
  const message = getResponseErrorMessage(error)?.message;
  if (status === 409) {
    return { title: t('addPaymentMethod:limit-reached-title'), message: t('addPaymentMethod:limit-reached-error') };
  }
  const hasOwnWords = status === 404 || status === 418 || (status === 422 && message !== 'add_payment_method_error');
  return { message: hasOwnWords ? message : t('addPaymentMethod:error') };
};
