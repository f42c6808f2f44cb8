import type { SessionId } from '@/backend_client';
import { useGetSessionReceiptBySessionIdQuery } from '@/features/active_session/data/SessionEndpoints';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

/** A receipt is written some time after the payment: until then, each return to the screen asks for it again. */
export const useReceiptUrl = (sessionId: SessionId): string | undefined => {
  const { currentData: receiptUrl, refetch } = useGetSessionReceiptBySessionIdQuery(sessionId);
  useFocusCallbacks({ onFocus: () => void (receiptUrl || refetch()) });
  return receiptUrl;
};
