import type { PaymentTransaction } from '@/backend_client';
import type { Charge } from './Charge';

/** A payment that its owner has yet to confirm with the bank. */
export interface Transaction {
  record: PaymentTransaction;
  userId: number;
  /** Its line in the operator's books. */
  line: Charge;
  /** Called once, when the bank has decided. */
  onDecided: (isPaid: boolean) => void;
}
