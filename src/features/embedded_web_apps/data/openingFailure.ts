import { answerOf, type Failure } from '@/app/cache/answerOf';
import type { TextKey } from '@/app/localisation/TextKey';
import { EmbeddedWebAppTrigger, type ErrorBody } from '@/backend_client';

/** What the user reads when an app's page doesn't come, with the operator's own number for the cause. */
export const openingFailure = (
  trigger: EmbeddedWebAppTrigger,
  error: Failure | undefined,
): { text: TextKey; errorCode?: ErrorBody['errorCode'] } => {
  const { errorCode }: ErrorBody = answerOf(error).body;
  return {
    text:
      trigger === EmbeddedWebAppTrigger.OnEvseSelected
        ? 'embedded-web-app:on-evse-selected-error-message'
        : 'embedded-web-app:error-message',
    errorCode,
  };
};
