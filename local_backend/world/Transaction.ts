import type { PaymentTransaction } from '@/backend_client';

/** A payment that its owner has yet to confirm with the bank. */
export interface Transaction {
  record: PaymentTransaction;
  userId: number;
  /** Called once, when the bank has decided. */
  onDecided: (isPaid: boolean) => void;
}
