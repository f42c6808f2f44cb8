import { openBankPage } from './browser/openBankPage';
import type { BankAccount, PaymentSheet, SheetAnswer } from './types';

const CANCELED: SheetAnswer = { error: { code: 'Canceled', message: 'The bank’s page was closed' } };
const failed = (message: string): SheetAnswer => ({ error: { code: 'Failed', message } });

/** The local backend's bank: browsers only show the app, and move no money. */
const bank = () => `${process.env.EXPO_PUBLIC_BACKEND_URL || location.origin}/bank`;

/** The payment's number: "pi_7_secret_demo" → 7. */
const numberIn = (clientSecret: string) => clientSecret.split('_')[1];

const sendAccount = async (clientSecret: string, { iban }: BankAccount): Promise<SheetAnswer> => {
  const answer = await fetch(`${bank()}/secrets/${encodeURIComponent(clientSecret)}/account`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ iban }),
  });
  return answer.ok ? {} : failed(((await answer.json()) as { message: string }).message);
};

const askUser = async (clientSecret: string): Promise<SheetAnswer> => {
  const answer = await openBankPage(`${bank()}/payments/${numberIn(clientSecret)}`);
  if (!answer) return CANCELED;
  return answer.endsWith('/confirmed') ? {} : failed('The payment was declined');
};

let prepared = '';

export const paymentSheet: PaymentSheet = {
  start: () => Promise.resolve(),

  prepareCard({ clientSecret }) {
    prepared = clientSecret;
    return Promise.resolve({});
  },
  /** Opens a page with cards to choose from: their last digits decide how they will pay. */
  async presentCard() {
    return (await openBankPage(`${bank()}/cards/${numberIn(prepared)}`)) ? {} : CANCELED;
  },
  checkCard: () => Promise.resolve({}),
  confirmMandate: sendAccount,

  authenticate: askUser,
  payByDebit: sendAccount,

  isWalletSupported: () => Promise.resolve(true),
  async payWithWallet(clientSecret) {
    const answer = await askUser(clientSecret);
    return answer.error ? answer : { paymentIntent: { status: 'Succeeded' } };
  },

  async isPaid(clientSecret) {
    const answer = await fetch(`${bank()}/secrets/${encodeURIComponent(clientSecret)}`);
    return ((await answer.json()) as { isPaid: boolean }).isPaid;
  },

  takeReturnLink: () => Promise.resolve(false),
};
