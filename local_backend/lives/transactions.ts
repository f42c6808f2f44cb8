import type { PaymentMethod, PaymentTransaction, WalletTypeEnum } from '@/backend_client';
import type { Backend } from '../Backend';
import { HERE } from '../http/HERE';
import type { Charge } from '../world/Charge';
import type { User } from '../world/User';
import { operatorOfUser } from '../world/operatorOf';
import { book } from './book';

interface Demand extends Pick<Charge, 'amount' | 'sessionId'> {
  /** "session" when missing. */
  purpose?: Charge['purpose'];
  method?: PaymentMethod;
  walletType?: WalletTypeEnum;
  /** The currency of the amount; the operator's own when missing. */
  currencyId?: number;
  /** The money is only held until the final amount is known. */
  isAuthorisation?: boolean;
}

/** A payment that the user has to confirm: in the processor's sheet, or on a page of the bank. */
export const askToConfirm = (
  backend: Backend,
  user: User,
  demand: Demand,
  onDecided: (isPaid: boolean) => void,
): PaymentTransaction => {
  const { world } = backend;
  const { purpose = 'session', sessionId, amount, method, walletType, isAuthorisation } = demand;
  const id = world.nextId();
  const paysWith = method?.name ?? (walletType ? 'wallet' : 'bank_transfer');
  const line = book(backend, user, { purpose, sessionId, amount, method: paysWith, outcome: 'open' });
  const { payments, currencyId, country } = operatorOfUser(world, user);
  const isInSheet = walletType !== undefined || payments.paymentProcessor?.type === 'Stripe';
  const record: PaymentTransaction = {
    id,
    status: 'pending',
    scaMeta: isInSheet
      ? { stripeClientSecret: `pi_${id}_secret_demo` }
      : {
          redirectUrl: `${HERE}/bank/payments/${id}`,
          successUrl: `${HERE}/bank/payments/${id}/confirmed`,
          waitForSuccessUrl: true,
        },
    totalAmount: amount,
    currencyId: demand.currencyId ?? currencyId,
    operatorCountry: country,
    walletType: walletType ?? null,
    paymentMethod: method ? { id: method.id } : null,
  };
  world.transactions.set(id, {
    record,
    userId: user.profile.id,
    line,
    onDecided: (isPaid) => {
      record.status = !isPaid ? 'failed' : isAuthorisation ? 'authorized' : 'finalized';
      line.outcome = !isPaid ? 'declined' : isAuthorisation ? 'held' : 'paid';
      record.scaMeta = null;
      onDecided(isPaid);
    },
  });
  return record;
};

/** Notes the bank's decision. A second decision changes nothing. */
export const decide = ({ world }: Backend, transactionId: number, isPaid: boolean): void => {
  const transaction = world.transactions.get(transactionId);
  if (transaction?.record.status === 'pending') transaction.onDecided(isPaid);
};

/** Releases the money that this transaction holds. If the user has yet to confirm it, they no longer can. */
export const releaseHold = (backend: Backend, transactionId: number): void => {
  const { line } = backend.world.transactions.get(transactionId) ?? {};
  if (line?.outcome === 'held') line.outcome = 'released';
  else decide(backend, transactionId, false);
};
