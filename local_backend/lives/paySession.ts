import type { BankTransferTypeEnum, ChargingSession, WalletTypeEnum } from '@/backend_client';
import type { Backend } from '../Backend';
import { HERE } from '../http/HERE';
import { bankDecision } from '../rules/bankDecision';
import { found } from '../world/find';
import type { Session } from '../world/Session';
import type { User } from '../world/User';
import { markPaid } from './settle';
import { askToConfirm } from './transactions';

interface Choice {
  paymentMethodId?: number | 'bank_transfer' | 'wallet';
  walletType?: WalletTypeEnum;
  bankTransferType?: BankTransferTypeEnum;
}

/** The driver pays an ended session; the answer says how that went. */
export const paySession = (backend: Backend, user: User, session: Session, choice: Choice): ChargingSession => {
  const { paymentMethodId, walletType, bankTransferType } = choice;
  const { record } = session;
  if (record.paymentStatus === 'paid') return record;

  const paid = () => {
    markPaid(backend, session);
    backend.broadcast.toUser(user.profile.id, 'SessionEnded', { session: record });
  };
  const method = user.paymentMethods.find(({ id }) => id === paymentMethodId);
  const confirm = () =>
    askToConfirm(backend, user, { amount: Number(record.amountDue), method, walletType }, (isPaid) => {
      if (isPaid) paid();
      else record.scaPendingTransaction = null;
    });

  if (paymentMethodId === 'bank_transfer') {
    const { id, scaMeta } = confirm();
    Object.assign(record, { paymentMethodType: 'bank_transfer', bankTransferType });
    const page = `${HERE}/bank/payments/${id}`;
    return bankTransferType === 'pse'
      ? { ...record, paymentRedirectUrl: page, paymentSuccessUrl: `${page}/confirmed` }
      : { ...record, paymentReference: scaMeta?.stripeClientSecret ?? `sepa_${id}` };
  }
  if (paymentMethodId === 'wallet') {
    record.scaPendingTransaction = confirm();
    return record;
  }
  const decision = bankDecision(found(method));
  Object.assign(record, { paymentMethodId, paymentMethodType: 'card' });
  if (decision === 'asks') record.scaPendingTransaction = confirm();
  else if (decision === 'pays') paid();
  else record.failureReason = 'Your card was declined.';
  return record;
};
