import { getMobileSDK } from '@/app/backend/mobileSdk';
import { askingPace } from '@/app/cache/lost_answers/askingPace';
import { untilAnswered } from '@/app/cache/lost_answers/untilAnswered';
import { untilFound } from '@/app/cache/lost_answers/untilFound';
import type { AppThunk } from '@/app/state/AppDispatch';
import { userStay } from '@/app/state/userStay';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { cancelPayment } from './cancelPurchase';
import { isCredited } from './isCredited';
import type { Purchase, PurchaseEnd } from './purchase';
import { purchaseRecord } from './purchaseRecord';
import { packageOf } from './TopUpEndpoints';

/** For so long an unanswered purchase counts as the one that is tried again, not as another one. */
const RECENT_MS = 120_000;

/** After that, a payment that can't be cancelled and doesn't end hinders no other one. */
const GIVEN_UP_MS = 15 * 60_000;

const findOut =
  ({ transactionId, secret, known, topUpId, isCutOff, isAtTheirBank, at }: Purchase): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch, getState) => {
    const ageMs = Date.now() - at;
    if (transactionId) {
      const end = await dispatch(cancelPayment(transactionId));
      return end === 'open' && ageMs > GIVEN_UP_MS ? 'over' : end;
    }
    // At any age: a debit takes days to show in the wallet, but its processor knows of it.
    if (secret) return (await untilAnswered(() => paymentSheet.isPaid(secret))) ? 'bought' : 'over';
    if (!known || ageMs > (isAtTheirBank ? GIVEN_UP_MS : RECENT_MS)) return 'over';
    const sdk = getMobileSDK().until(userStay.signal());
    const look = async () => (await isCredited(sdk, packageOf(getState(), topUpId), known)) || undefined;
    return (await untilFound(() => untilAnswered(look), isCutOff ? askingPace.lateMs : 0)) ? 'bought' : 'over';
  };

/** Finds out what became of an earlier purchase. Unless that is over, its user is to hear of it before another begins. */
export const settlePurchase =
  (purchase: Purchase): AppThunk<Promise<PurchaseEnd>> =>
  async (dispatch) => {
    const stay = userStay.signal();
    const { at } = purchase;
    dispatch(purchaseRecord.move(purchase, { stage: 'looking', at }));
    const end = await dispatch(findOut(purchase)).catch(() => 'open' as const);
    const changes = {
      bought: { stage: 'bought', isNews: true },
      over: null,
      open: { stage: 'unknown', isNews: true, at },
    } as const;
    dispatch(purchaseRecord.move(purchase, changes[end]));
    return stay.aborted ? 'open' : end;
  };
