import { untilAnswered } from '@/app/cache/lost_answers/untilAnswered';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';
import type { WalletAnswer } from '@/platform/payment_sheet/types';

const SUCCEEDED = 'Succeeded';

const isDone = ({ error, paymentIntent }: WalletAnswer): boolean =>
  !error && (!paymentIntent || paymentIntent.status === SUCCEEDED);

/** A sheet may fail, or be closed, after the money was charged: unless it says "done", the processor is asked. */
export const orPaid = async (clientSecret: string, asked: Promise<WalletAnswer>): Promise<WalletAnswer> => {
  const isSure = await asked.then(isDone, () => false);
  const isPaid = isSure || (await untilAnswered(() => paymentSheet.isPaid(clientSecret)));
  return isPaid && !isSure ? { paymentIntent: { status: SUCCEEDED } } : asked;
};
