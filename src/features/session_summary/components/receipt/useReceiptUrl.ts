import { useOnForeground } from '@/app/state/useOnForeground';
import type { SessionId } from '@/backend_client';
import { useGetSessionReceiptBySessionIdQuery } from '@/features/active_session/data/SessionEndpoints';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

/** A receipt is written some time after the payment: until it is there, each return to the screen or the app asks again. */
export const useReceiptUrl = (sessionId: SessionId): string | undefined => {
  const { currentData: receiptUrl, refetch } = useGetSessionReceiptBySessionIdQuery(sessionId);
  const askAgain = () => {
    if (!receiptUrl) void refetch();
  };
  useFocusCallbacks({ onFocus: askAgain });
  useOnForeground(askAgain);
  return receiptUrl;
};
