import type { Amount } from '@/backend_client';

export const toCents = (amount: Amount): Amount => Math.round(amount * 100) / 100;
