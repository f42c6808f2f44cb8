import { getMobileSDK } from '@/app/backend/mobileSdk';
import { answerOf, type Failure } from '@/app/cache/answerOf';
import { api } from '@/app/cache/api';
import { isStillSo } from '@/app/cache/isStillSo';
import { mayHaveActed } from '@/app/cache/lost_answers/mayHaveActed';
import { readAgain } from '@/app/cache/readAgain';
import { PaymentApiTag, TopUpApiTag } from '@/app/cache/tags';
import type { AppThunk } from '@/app/state/AppDispatch';
import { userStay } from '@/app/state/userStay';
import { BankTransferTypeEnum, type ErrorBody, type TopUpPackage, type TopUpPurchasePayload } from '@/backend_client';

import { selectPurchase } from '../paymentSlice';
import { cancelPayment, readPayment } from './cancelPurchase';
import { markOf, readMovements } from './movements';
import { afterDemand, isEnded, isRunning, isWorthAnotherPress, type Purchase, type PurchaseStage } from './purchase';
import { purchaseRecord } from './purchaseRecord';
import { settlePurchase } from './settlePurchase';
import { packageOf, TopUpCacheKeys, TopUpEndpoints } from './TopUpEndpoints';

const { begin, latest, move } = purchaseRecord;
const { createTopUpPurchase } = TopUpEndpoints.endpoints;

type PackageId = TopUpPackage['id'];

/** The package as the user has seen it. */
type Offer = Pick<TopUpPackage, 'id' | 'price' | 'bonus'>;

/** The steps that only a screen can take. */
export interface PurchaseSteps {
  /** Whether the user still looks at the screen. If not, nothing is asked, and they are told of the failure. */
  isHere: () => boolean;
  /** Tells that the package now costs or brings something else than the confirmation said. */
  tellNewPrice?: (topUpId: PackageId) => void;
  /** Has the phone's wallet pay what the backend has prepared; true if it did. */
  askWallet?: (demand: { paymentIntentSecret: string; currencyCode?: string; amount?: number }) => Promise<boolean>;
  /** Opens the form for the account that is to be debited. */
  askAccount?: (paymentReference: string) => void;
  /** Opens the list of banks, which buys the package itself. */
  chooseBank?: (topUpId: PackageId) => void;
  /** Switches the automatic top-up on if an earlier purchase has gone through without it. */
  beginLater?: () => Promise<void>;
}

const factsOf = ({ price, bonus }: Offer): string[] => [`${price}`, `+${bonus ?? 0}`];

/** Whether a package still costs and brings what its confirmation says. */
export const lookAtPackage = (offer: Offer) =>
  isStillSo({
    seen: factsOf(offer),
    now: (state) => {
      const current = packageOf(state, offer.id);
      return current && factsOf(current);
    },
    read: (dispatch) => dispatch(readAgain(TopUpApiTag.GetTopUpPackages)),
  });

const readMarks = async () => (await readMovements(getMobileSDK().until(userStay.signal()))).map(markOf);

const NOT_BOUGHT = { stage: 'failed', isNews: true } as const;

/** Goes on after the backend's refusal, which may name a payment that the user has to confirm. */
const goOnAfterRefusal =
  (purchase: Purchase, error: Failure, { isHere, askWallet }: PurchaseSteps): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { transactionId, clientSecret: secret, currency, amount }: ErrorBody = answerOf(error).body;
    if (secret && isHere()) {
      dispatch(move(purchase, { stage: 'atBank', secret }));
      const isPaid = await askWallet?.({ paymentIntentSecret: secret, currencyCode: currency, amount });
      dispatch(move(purchase, isPaid ? { stage: 'bought' } : null));
    } else if (transactionId) {
      dispatch(move(purchase, { transactionId }));
      const { data: transaction } = await dispatch(readPayment(transactionId));
      if (transaction && isHere()) return void dispatch(move(purchase, afterDemand(transaction)));
      // The user has left, so the payment is cancelled at the bank.
      const end = await dispatch(cancelPayment(transactionId));
      dispatch(move(purchase, end === 'over' ? NOT_BOUGHT : { stage: 'unknown', isNews: true }));
    } else if (mayHaveActed(error) && selectPurchase(getState())?.known)
      dispatch(move(purchase, { stage: 'unknown', isNews: true }));
    else {
      dispatch(move(purchase, NOT_BOUGHT));
      // The package or the card may no longer exist.
      dispatch(api.util.invalidateTags([TopUpApiTag.GetTopUpPackages, PaymentApiTag.GetPayments]));
    }
  };

const buy =
  (purchase: Purchase, offer: Offer, payload: TopUpPurchasePayload, steps: PurchaseSteps): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { id: topUpId } = offer;
    const fail = () => void dispatch(move(purchase, NOT_BOUGHT));
    const verdict = await dispatch(lookAtPackage(offer));
    if (verdict === 'unread') throw new Error('The price is unknown');
    const isSame = verdict === 'same';
    if (!isSame || payload.bankTransferType === BankTransferTypeEnum.Pse) {
      if (!steps.isHere()) return fail();
      dispatch(move(purchase, null));
      return isSame ? steps.chooseBank?.(topUpId) : steps.tellNewPrice?.(topUpId);
    }
    // Other payments have a secret by which they can be found.
    const known = typeof payload.paymentMethodId === 'number' ? await readMarks() : undefined;
    if (!dispatch(move(purchase, { stage: 'sending', known }))) return;
    const request = createTopUpPurchase.initiate(
      { topUpId, payload, known },
      { fixedCacheKey: TopUpCacheKeys.TopUpPurchase },
    );
    const { data, error } = await dispatch(request);
    if (!data) return dispatch(goOnAfterRefusal(purchase, error, steps));
    const { paymentReference: secret } = data;
    // Without its secret, nothing can be paid but by a saved method.
    if (!secret) return void dispatch(move(purchase, known ? { stage: 'bought', isNews: true } : null));
    if (!steps.isHere()) return fail();
    dispatch(move(purchase, { stage: 'offered', secret, isDebit: true }));
    steps.askAccount?.(secret);
  };

/**
 * Buys a package of credit; only one purchase runs at a time in the whole app. Returns the stage that it has reached,
 * or `undefined` if the user may press again at once.
 */
export const buyPackage =
  (offer: Offer, payload: TopUpPurchasePayload, steps: PurchaseSteps): AppThunk<Promise<PurchaseStage | undefined>> =>
  async (dispatch, getState) => {
    const stay = userStay.signal();
    const earlier = dispatch(latest());
    if (isRunning(earlier)) return undefined;
    try {
      // No `await` before this: until a purchase is marked as running, a second press would start another.
      const end = !earlier || isEnded(earlier) ? 'over' : await dispatch(settlePurchase(earlier));
      const isAutomatic = payload.enableAutoTopUp;
      if (end === 'over')
        await dispatch(
          buy(dispatch(begin({ stage: 'looking', topUpId: offer.id, isAutomatic })), offer, payload, steps),
        );
      else if (end === 'bought' && isAutomatic) await steps.beginLater?.();
    } catch {
      const purchase = stay.aborted ? null : selectPurchase(getState());
      const stage = purchase?.known ? 'unknown' : 'failed';
      if (purchase) dispatch(move(purchase, { stage, at: purchase.at, isNews: true }));
    }
    const purchase = stay.aborted ? null : selectPurchase(getState());
    return purchase && !isWorthAnotherPress(purchase) ? purchase.stage : undefined;
  };

/**
 * Call this before the user pays for a package on a page of their bank: only a new credit in the wallet shows later whether
 * they did. Returns false if the wallet can't be read; then they must not pay.
 */
export const noteTransfer =
  (topUpId: PackageId): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const known = await readMarks().catch(() => undefined);
    if (known) dispatch(begin({ stage: 'unknown', topUpId, known, isAtTheirBank: true }));
    return known !== undefined;
  };
