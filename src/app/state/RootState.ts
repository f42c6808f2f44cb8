import type { api } from '../cache/api';

/**
 * The whole state of the store. Each slice adds its own key where it is defined:
 * `declare module '@/app/state/RootState' { interface RootState { payment: PaymentState } }`
 */
export interface RootState {
  api: ReturnType<typeof api.reducer>;
}
