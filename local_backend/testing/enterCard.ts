import type { PaymentMethodIntent } from '@/backend_client';

/** What a user does on the processor's page or in its sheet before the app may save the card. */
export const enterCard = (url: string, { transaction_id, client_secret }: PaymentMethodIntent) =>
  fetch(`${url}/bank/cards/${transaction_id ?? client_secret?.split('_')[1]}/saved?card=visa`);
