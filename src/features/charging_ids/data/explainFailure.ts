import { getResponseErrorMessage, isMessageNonEmpty } from '@/app/cache/getResponseErrorMessage';

/** The backend's words for a failure, else those for a field that it refused, else `otherwise`. */
export const explainFailure = (error: unknown, otherwise: string): string => {
  const { message, fieldErrors } = getResponseErrorMessage(error) ?? {};
  return [message, ...Object.values(fieldErrors ?? {}).flat()].find(isMessageNonEmpty) ?? otherwise;
};

/** Whether a form with these fields shows a failure at one of them. */
export const isToldAtField = (error: unknown, fields: readonly string[]): boolean =>
  fields.some((field) => getResponseErrorMessage(error)?.fieldErrors?.[field]?.length);
