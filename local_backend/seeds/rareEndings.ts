/*
 * Maps session ids to functions that rewrite a finished session in place, each giving it an
 * unusual ending or payment. `paid` sets a card and then the given changes, so the changes win;
 * `owed` builds on it with an open amount. Both read the session only when called, so its total
 * must be final by then.
 */
import type { ChargingSession } from '@/backend_client';
import { toCents } from '../rules/toCents';
import type { PaymentWish, Session } from '../world/Session';

const CARD = 281;
const CARD_THAT_ASKS = 282;

const paid = (changes: Partial<ChargingSession>) => (session: Session) => {
  Object.assign(session.record, { paymentMethodId: CARD, paymentMethodType: 'card' }, changes);
};

const owed = (changes: Partial<ChargingSession>, seededPayment?: PaymentWish) => (session: Session) => {
  paid({ paymentStatus: 'pending', amountDue: session.record.totalAmount, ...changes })(session);
  session.seededPayment = seededPayment;
};

const BY_BALANCE = { paymentMethodId: null, paymentMethodType: null, paymentDetails: { type: 'voucher' } } as const;

/** How Paula's sessions have ended, by their ids. */
export const rareEndings: Record<number, (session: Session) => void> = {
  30_911: paid({
    stopReason: 'energy_exceeded',
    signedData: {
      meterStopSignedValue: 'OCMF|{"FV":"1.0","PG":"T911"}|{"SD":"3045022100"}',
      publicKey: '3059301306072A8648CE3D0201',
    },
  }),
  30_912: paid({
    isOptimized: true,
    optimizedChargingSavings: 1.85,
    smartCharging: { enabled: true, mode: 'optimised_dynamic_pricing' },
  }),
  30_913: paid({ ...BY_BALANCE, stopReason: 'balance_exceeded' }),
  30_914: owed({ canChangePaymentMethod: true }),
  // Needs a function of its own, because the amount depends on the session's total: of 9.00, 3.00
  // is still due.
  30_915: (session) =>
    owed({ ...BY_BALANCE, paymentStatus: 'partially_paid', amountDue: toCents(session.record.totalAmount / 3) })(
      session,
    ),
  30_916: owed({ paymentMethodId: null, paymentMethodType: 'bank_transfer' }),
  30_917: owed({}, { paymentMethodId: 'wallet', walletType: 'googlepay' }),
  30_918: owed({ paymentStatus: 'failed' }, { paymentMethodId: CARD_THAT_ASKS }),
};
