import type { SerializedError } from '@reduxjs/toolkit';

import type { RequestError } from '@/app/cache/RequestError';
import type { TextKey } from '@/app/localisation/TextKey';
import { EmbeddedWebAppTrigger, type ErrorBody } from '@/backend_client';

/** What the user reads when an app's page doesn't come, with the operator's own number for the cause. */
export const openingFailure = (
  trigger: EmbeddedWebAppTrigger,
  error: RequestError | SerializedError | undefined,
): { text: TextKey; errorCode?: ErrorBody['errorCode'] } => {
  const body = error && 'response' in error ? (error.response?.data as ErrorBody | null) : null;
  return {
    text:
      trigger === EmbeddedWebAppTrigger.OnEvseSelected
        ? 'embedded-web-app:on-evse-selected-error-message'
        : 'embedded-web-app:error-message',
    errorCode: body?.errorCode,
  };
};
