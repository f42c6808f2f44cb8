import { useTranslation } from '@/app/localisation/useTranslation';
import type { SubscriptionPlan } from '@/backend_client';
import { TableList, useTheme } from '@/design_system';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { pricingRows } from '../../data/plans/planTexts';
import { useAmounts } from '../useAmounts';

interface Props {
  plan: SubscriptionPlan;
  isCurrentSubscription: boolean;
  /** For prices that stand on the screen itself, not on a card. */
  defaultBackground?: boolean;
}

export const SubscriptionPricing = ({ plan, isCurrentSubscription, defaultBackground }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatNumber } = useNumberFormatters();
  const rows = pricingRows(t, useAmounts(plan).inline, plan, isCurrentSubscription, formatNumber);
  if (rows.length === 0) return null;
  return <TableList rows={rows} style={!defaultBackground && { backgroundColor: theme.color2 }} />;
};
