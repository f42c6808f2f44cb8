import { useTranslation } from '@/app/localisation/useTranslation';
import type { SubscriptionPlan, UserSubscription } from '@/backend_client';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { getSubscriptionStatus } from '../../data/getSubscriptionStatus';
import { pricingRows, renderSubscriptionPrice } from '../../data/plans/planTexts';
import { useAmountsOf } from '../useAmounts';
import { useDueAmountOf } from '../useDueAmount';

type Own = UserSubscription | null | undefined;

/** Returns functions that list what the user's decision depends on, one line for each fact. */
export const usePlanLines = () => {
  const { t } = useTranslation();
  const { formatNumber } = useNumberFormatters();
  const amountsOf = useAmountsOf();
  const dueAmountOf = useDueAmountOf();

  const standOf = (own: Own): string[] => {
    const status = own && getSubscriptionStatus(own);
    return status ? [`${own.plan.name}: ${t(`subscriptionPlans:statuses.${status}`)}`] : [];
  };
  return {
    /** What a plan costs and brings, and which plan it follows. */
    ofOffer: (plan: SubscriptionPlan, own: Own): string[] => {
      const { inline } = amountsOf(plan);
      const rows = pricingRows(t, inline, plan, false, formatNumber);
      return [
        `${plan.name}: ${renderSubscriptionPrice(t, inline, plan)}`,
        ...rows.map(({ header, text }) => `${header} ${text}`),
        ...standOf(own),
      ];
    },
    /** What is due for the user's own plan. */
    ofDebt: (own: Own): string[] =>
      own ? [...standOf(own), `${t('pay-for-session:amount-due')} ${dueAmountOf(own) || 0}`] : [],
  };
};
