import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { SubscriptionPlan } from '@/backend_client';
import { Button, Icon, Item, legibleOn, Typography, useTheme } from '@/design_system';
import { useAddCardPaymentMethod } from '@/features/payments/components/adding/useAddCardPaymentMethod';
import { pictureOfMethod } from '@/features/payments/components/pictures/getCreditCardImage';
import { useCanAddPaymentMethod } from '@/features/payments/data/methods/useCanAddPaymentMethod';

import { SubscriptionBillingMode } from '../../data/billingMode';
import type { PlanPayment } from '../../data/plans/planPayment';
import { getPaymentMethodTitle } from '../../data/plans/planTexts';
import { useBillerName } from '../useBillerName';
import { usePaymentMethodSubscriptions } from '../usePaymentMethodSubscriptions';

const DefaultLabel = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <View
      style={{
        borderWidth: 1,
        borderColor: theme.colorSuccess,
        borderRadius: theme.roundnessBorderRadius,
        paddingHorizontal: theme.spacingXS,
        paddingVertical: theme.spacingXXS,
      }}
    >
      <Typography type="bodySmall" bold style={{ color: legibleOn(theme.color2, theme.colorSuccess) }}>
        {t('subscriptionPlans:default-label')}
      </Typography>
    </View>
  );
};

const AddButton = () => {
  const { t } = useTranslation();
  const { handleAddCard, isLoading } = useAddCardPaymentMethod();
  const { canAddPaymentMethod } = useCanAddPaymentMethod();
  return (
    <Button size="M" disabled={!canAddPaymentMethod} isLoading={isLoading} onPress={handleAddCard}>
      {t('subscriptionPlans:button-add-payment')}
    </Button>
  );
};

const ChooseButton = ({ hasChosen }: { hasChosen: boolean }) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <Button
      size="M"
      onPress={() => navigation.navigate('SelectPaymentForSubscription', { isExternalBillingEnabled: true })}
    >
      {t(hasChosen ? 'subscriptionPlans:button-change-payment' : 'subscriptionPlans:button-select-payment')}
    </Button>
  );
};

interface SectionProps {
  payment: PlanPayment;
  isCurrentSubscription: boolean;
  /** The user can choose between the operator's bill and a payment method. */
  showActionButton: boolean;
}

const SubscriptionPaymentMethodSection = ({ payment, isCurrentSubscription, showActionButton }: SectionProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const biller = useBillerName();
  const { method, isExternal } = payment;
  const isKnown = isExternal || method !== undefined;
  const via = t(isCurrentSubscription ? 'subscriptionPlans:plan_paid_via' : 'subscriptionPlans:plan_pay_via');
  const action = () => {
    if (showActionButton) return <ChooseButton hasChosen={isKnown} />;
    if (isExternal) return null;
    if (!method) return <AddButton />;
    return method.default ? <DefaultLabel /> : null;
  };

  return (
    <Item
      size="M"
      titleStyle={isKnown ? undefined : { fontSize: theme.fonts.fontsBodySmallFontSize }}
      title={getPaymentMethodTitle(t, payment, biller)}
      description={isKnown ? via : undefined}
      leftElement={method ? pictureOfMethod(method) : <Icon icon="briefcase" size="M" />}
      rightElement={action()}
      style={{ backgroundColor: theme.color2 }}
    />
  );
};

interface Props {
  plan: SubscriptionPlan;
  isCurrentSubscription: boolean;
}

/** How a plan is paid, or will be. */
export const SubscriptionPaymentMethod = ({ plan, isCurrentSubscription }: Props) => {
  const { billingMode, payment } = usePaymentMethodSubscriptions()(plan);
  if (payment.isByBalance) return null;
  const showActionButton = !isCurrentSubscription && billingMode === SubscriptionBillingMode.ExternalAndProcessor;
  return <SubscriptionPaymentMethodSection {...{ payment, isCurrentSubscription, showActionButton }} />;
};
