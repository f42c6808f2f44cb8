/*
 * Pays a debt through the `payDebt` thunk, lending it `askBank` for a bank's confirmation, and
 * turns the outcome into one toast at most. The visit from `useVisit` runs the payment and tells
 * whether the user is still on the screen.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { userStay } from '@/app/state/userStay';
import { useToast } from '@/design_system';
import { DEFAULT_TOAST_DURATION } from '@/design_system/components/toast/ToastRequest';
import { useVisit } from '@/shared/visit/useVisit';

import { type Debt, type DebtEnd, payDebt } from '../../data/wallet/payDebt';
import { useAskBank } from './useAskBank';

const LONG = { visibilityTime: 3 * DEFAULT_TOAST_DURATION };

/**
 * For a button that pays the debt of this name. The user is told the outcome wherever they are in the app by then; `onEnd`
 * is for what the screen changes besides.
 */
export const usePayDebt = (name: string) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showToast } = useToast();
  const { askBank, isOnPage } = useAskBank();
  const { act, isActing } = useVisit(name);

  // The order matters: news is told only while the user is here, else that outcome falls through
  // to the failure toast. 'waiting' alone shows nothing.
  const say = (end: DebtEnd, isHere: boolean) => {
    if (end === 'paid') showToast('success', t('subscriptionPlans:thank_you'));
    else if (end === 'open') showToast('warning', t('pay-for-session:title-bank-transfer'), LONG);
    else if (end === 'unread') showToast('error', t('connection-error:title'));
    else if (typeof end === 'object' && isHere) showToast('warning', end.news.join('\n'), LONG);
    else if (end !== 'waiting') showToast('error', t('subscriptionPlans:payment_failed'));
  };
  const pay = (debt: Omit<Debt, 'name'>, onEnd?: (end: DebtEnd) => void) =>
    act(async ({ isHere }) => {
      // Wrapped before the wait, while `isHere()` is read only when the outcome arrives.
      const tell = userStay.forThisUser((end: DebtEnd) => {
        say(end, isHere());
        onEnd?.(end);
      });
      tell(await dispatch(payDebt({ ...debt, name }, askBank)));
    });
  // Covers both the running request and the time on the bank's page.
  return { pay, isPaying: isActing || isOnPage };
};
