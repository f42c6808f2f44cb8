import type {
  BankTransferTypeEnum,
  ChargingSessionPaymentMethodTypeEnum,
  PaymentMethod,
  Tariff,
  WalletTypeEnum,
} from '@/backend_client';
import type { Backend } from '../Backend';
import { Refusal } from '../http/Refusal';
import { bankDecision } from '../rules/bankDecision';
import type { Session } from '../world/Session';
import type { User } from '../world/User';
import { askToConfirm } from './transactions';

/** How a session is to be paid; without a type, from the balance. */
export interface Payment {
  type: ChargingSessionPaymentMethodTypeEnum | null;
  method?: PaymentMethod;
  walletType?: WalletTypeEnum;
  bankTransferType?: BankTransferTypeEnum;
}

/** The wallet's sheet on a phone can't show an amount of 0. */
const LEAST_IN_A_WALLET = 1;

const amountToHold = (tariff: Tariff | null | undefined, { deviceId }: User): number =>
  (deviceId === null ? tariff?.preAuthorizeAmount : tariff?.adHocPreAuthorizeAmount) ?? 0;

/** Lets the bank hold money before the session starts, where the tariff or the phone's wallet asks for it. */
export const authorise = (backend: Backend, user: User, session: Session, payment: Payment): void => {
  const { record, tariff } = session;
  const { type, method, walletType, bankTransferType } = payment;
  Object.assign(record, { paymentMethodId: method?.id ?? null, paymentMethodType: type, bankTransferType });
  const amount = amountToHold(tariff, user) || (type === 'wallet' ? LEAST_IN_A_WALLET : 0);
  const decision = amount > 0 && method !== undefined ? bankDecision(method) : 'pays';
  if (decision === 'declines') {
    throw new Refusal(405, 'Your bank did not hold the amount for this session.', {
      errorType: 'pre_authorization_failed',
    });
  }
  const mustConfirm = type === 'wallet' || decision === 'asks';
  if (!mustConfirm) {
    session.isAuthorised = amount > 0 && method !== undefined;
    return;
  }
  const { currencyId } = record;
  const demand = { sessionId: record.id, amount, currencyId, method, walletType, isAuthorisation: true };
  record.scaPendingTransaction = askToConfirm(backend, user, demand, (isPaid) => {
    session.isAuthorised = isPaid;
    if (isPaid) record.scaPendingTransaction = null;
  });
  session.holdId = record.scaPendingTransaction.id;
};
