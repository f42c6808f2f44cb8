import type { PaymentMethod } from '@/backend_client';

/** A payment method that is just being added. */
export interface MethodIntent {
  userId: number;
  /** What the user chose on the processor's page. */
  method?: Partial<PaymentMethod>;
}
