import { textOr } from '@/app/localisation/texts';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { UserSubscription } from '@/backend_client';
import { Connector } from '@/design_system';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { getRemainingAllowance } from '../../data/getRemainingAllowance';
import { isOver } from '../../data/isOver';
import { Row } from '../Row';
import { Rows } from '../Rows';

/** The free energy that is left in this period. */
export const Allowance = ({ userSubscription }: { userSubscription: UserSubscription }) => {
  const { t } = useTranslation();
  const { formatNumber } = useNumberFormatters();
  const { plan, status, allowancesUsage } = userSubscription;
  if (plan.allowanceType === 'none' || isOver(userSubscription)) return null;

  const title = t('subscriptionPlans:allowance_title');
  const suspended = status === 'suspended' ? t('subscriptionPlans:statuses.suspended') : undefined;
  const left = (current: 'ac' | 'dc') => {
    const allowance = plan.allowances?.[current] ?? 0;
    const value = getRemainingAllowance(allowance, allowancesUsage?.[current] ?? 0);
    return {
      title: plan.allowances && allowancesUsage && !suspended ? t('units:kwh', { value: formatNumber(value) }) : '-',
      description: allowance
        ? `${t('subscriptionPlans:left_of')} ${t('units:kwh', { value: formatNumber(allowance) })}`
        : '',
    };
  };

  if (plan.allowanceType === 'combined') {
    return (
      <Rows direction="row">
        <Row isTile reverseTitle icon="lightning" title={title} description={suspended?.toUpperCase()} />
        <Row isTile size="M" reverseTitle {...left('ac')} />
      </Rows>
    );
  }
  return (
    <Rows>
      <Row
        size="M"
        reverseTitle
        icon="lightning"
        title={suspended ? `${title} - ${suspended.toLowerCase()}` : title}
        description={textOr(`subscriptionPlans:allowance_text.${plan.type}`, '', t)}
      />
      <Rows direction="row" sharpBorder>
        {(['ac', 'dc'] as const).map((current) => (
          <Row
            key={current}
            isTile
            size="M"
            reverseTitle
            leftElement={<Connector variant={current} size="M" role="img" aria-label={current.toUpperCase()} />}
            {...left(current)}
          />
        ))}
      </Rows>
    </Rows>
  );
};
