import { useTranslation } from '@/app/localisation/useTranslation';
import type { SubscriptionPlan } from '@/backend_client';

import { renderSubscriptionPrice } from '../data/plans/planTexts';
import { useAmounts } from './useAmounts';

/** What a plan costs, in one line, in the user's language. */
export const useSubscriptionPrice = (plan: SubscriptionPlan): string =>
  renderSubscriptionPrice(useTranslation().t, useAmounts(plan).inline, plan);
