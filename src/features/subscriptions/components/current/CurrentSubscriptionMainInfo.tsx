import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import type { UserSubscription } from '@/backend_client';
import { Icon, legibleOn, Typography, useTheme } from '@/design_system';
import { pictureOfMethod } from '@/features/payments/components/pictures/getCreditCardImage';
import { usePaymentMethodsWithDefault } from '@/features/payments/data/methods/usePaymentMethodsWithDefault';
import { DualCurrencyExchangeRate } from '@/shared/operator_formats/DualCurrencyExchangeRate';
import { useCurrency } from '@/shared/operator_formats/useCurrency';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';

import { getSubscriptionStatus } from '../../data/getSubscriptionStatus';
import { getPaymentMethodSubscriptions } from '../../data/plans/planPayment';
import { pricePerCycle } from '../../data/plans/planTexts';
import { selectSubscriptionPaymentMethod } from '../../data/subscriptionsSlice';
import { Row } from '../Row';
import { Rows } from '../Rows';
import { toMapStatusIcon } from '../toMapStatusIcon';
import { useAmounts } from '../useAmounts';
import { useBillerName } from '../useBillerName';

interface Props {
  userSubscription: UserSubscription;
  /** Shows the amount due, if any, with the method that pays it. */
  showPaymentMethod?: boolean;
  /** The style of each row. */
  style?: StyleProp<ViewStyle>;
}

const AmountDue = ({ userSubscription, style }: Props) => {
  const { plan, fees, shouldUseExternalBilling, hasFailedPayment } = userSubscription;
  const { t } = useTranslation();
  const { stacked } = useAmounts(plan);
  const biller = useBillerName();
  const choice = useAppSelector(selectSubscriptionPaymentMethod);
  const { paymentMethods, defaultPaymentMethod } = usePaymentMethodsWithDefault();
  // Only what has failed is paid by the chosen method.
  const method = hasFailedPayment ? getPaymentMethodSubscriptions(choice, paymentMethods) : defaultPaymentMethod;
  const payer = shouldUseExternalBilling
    ? { title: biller, description: t('subscriptionPlans:payment-method'), leftElement: <Icon icon="briefcase" /> }
    : method && {
        title: method.name,
        description: t('pay-for-session:payment-method'),
        leftElement: pictureOfMethod(method),
      };

  return (
    <Rows direction="row" sharpBorder>
      <Row
        isTile
        icon="coins"
        title={stacked(fees?.totalAmount.due)}
        description={t('subscriptionPlans:amount_due')}
        style={style}
      />
      {payer && <Row isTile {...payer} style={style} />}
    </Rows>
  );
};

/** How the user's subscription stands: its status, what it costs, what is due and until when it runs. */
export const CurrentSubscriptionMainInfo = ({ userSubscription, showPaymentMethod, style }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatDate } = useDateTimeFormat();
  const { plan, fees, endDate } = userSubscription;
  const { inline } = useAmounts(plan);
  const status = getSubscriptionStatus(userSubscription);
  const look = status && toMapStatusIcon(theme)[status];
  const isBilledAgain = status !== 'cancelled' && status !== 'expired';
  if (!useCurrency(plan.currencyId)) return null;

  return (
    <>
      <Rows>
        <Row
          title={t('subscriptionPlans:current.status')}
          leftElement={<Icon {...look} />}
          rightElement={
            status && (
              <Typography
                bold
                style={{ color: look && legibleOn(theme.color2, look.iconColor), textTransform: 'uppercase' }}
              >
                {t(`subscriptionPlans:statuses.${status}`)}
              </Typography>
            )
          }
          style={style}
        />
        {plan.type === 'pre-paid' && status === 'active' && (plan.price ?? 0) > 0 && (
          <Row
            icon="coins"
            title={t('subscriptionPlans:current.fee')}
            value={pricePerCycle(t, inline, plan)}
            style={style}
          />
        )}
        {showPaymentMethod && (fees?.totalAmount.due ?? 0) > 0 && <AmountDue {...{ userSubscription, style }} />}
        <Row
          title={t(`subscriptionPlans:end_date_label.${isBilledAgain ? 'active' : 'cancelled'}`)}
          value={endDate && formatDate(endDate)}
          style={style}
        />
      </Rows>
      <DualCurrencyExchangeRate
        currencyId={plan.currencyId}
        operatorCountry={plan.operatorCountry}
        style={{ alignSelf: 'flex-end' }}
      />
    </>
  );
};
