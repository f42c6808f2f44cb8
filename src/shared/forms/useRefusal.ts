import {
  getResponseErrorMessage,
  isMessageNonEmpty,
  type ResponseErrorMessage,
} from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';

/**
 * What a form says of a failed request: the backend's words, else that something went wrong. Words about one of its
 * `fields` are shown there; words about any other field would be seen nowhere, and take the message's place.
 */
export const useRefusal = (error: unknown, fields: readonly string[] = []): ResponseErrorMessage | null => {
  const { t } = useTranslation();
  if (!error) return null;
  const refusal = getResponseErrorMessage(error);
  const { message, fieldErrors, flagErrors } = refusal ?? {};
  const isSaidAtField = fields.some((name) => fieldErrors?.[name]?.length);
  if (isMessageNonEmpty(message) || isSaidAtField || flagErrors?.length) return refusal;
  const words = Object.values(fieldErrors ?? {}).flat();
  return { message: words.find(isMessageNonEmpty) ?? t('message:error.error') };
};
