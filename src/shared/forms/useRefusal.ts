import {
  getResponseErrorMessage,
  isMessageNonEmpty,
  type ResponseErrorMessage,
} from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';

/** What a form says of a failed request: the backend's words, else that something went wrong. */
export const useRefusal = (error: unknown): ResponseErrorMessage | null => {
  const { t } = useTranslation();
  if (!error) return null;
  const refusal = getResponseErrorMessage(error);
  const saysWhy = isMessageNonEmpty(refusal?.message) || refusal?.fieldErrors || refusal?.flagErrors;
  return saysWhy ? refusal : { message: t('message:error.error') };
};
