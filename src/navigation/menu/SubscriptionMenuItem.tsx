import { Pressable, View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { AllowanceTypeEnum, type UserSubscription } from '@/backend_client';
import { Icon, Typography, useTheme } from '@/design_system';
import { isOver } from '@/features/subscriptions/data/isOver';
import {
  resetSelectedPaymentMethodForSubscription,
  selectSubscriptionPaymentMethod,
} from '@/features/subscriptions/data/subscriptionsSlice';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';

import { ChargingAllowance } from './ChargingAllowance';

interface Props {
  userSubscription?: UserSubscription;
  onPress: () => void;
}

/** The user's plan, and what it still covers. */
export const SubscriptionMenuItem = ({ userSubscription, onPress }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const dispatch = useAppDispatch();
  const selected = useAppSelector(selectSubscriptionPaymentMethod);
  const { plan, allowancesUsage } = userSubscription ?? {};
  // Like the plan's own page: what is left of a plan that is over, or suspended, can't be used.
  const isWithoutAllowance =
    plan?.allowanceType === AllowanceTypeEnum.None ||
    (userSubscription !== undefined && (isOver(userSubscription) || userSubscription.status === 'suspended'));
  const allowances = {
    isChargingAllowanceDisabled: isWithoutAllowance,
    isChargingAllowanceSeparate: plan?.allowanceType === AllowanceTypeEnum.Separate,
  };

  const open = () => {
    if (selected.paymentMethodId) dispatch(resetSelectedPaymentMethodForSubscription());
    onPress();
  };
  return (
    <Pressable
      role="button"
      onPress={open}
      style={({ pressed }) => ({
        minHeight: 64,
        padding: 8,
        borderRadius: theme.roundnessBorderRadius,
        backgroundColor: theme.color1,
        opacity: pressed ? 0.8 : 1,
      })}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: theme.spacingXS, minHeight: 48 }}>
        <Icon icon="ballot-check" size="M" />
        <View style={{ flex: 1 }}>
          <Typography type="h1">{plan?.name || t('subscriptionPlans:no_subscription_plan')}</Typography>
          {(!userSubscription || isWithoutAllowance) && (
            <Typography type="bodySmall" style={{ marginTop: 2 }}>
              {t('subscriptionPlans:title')}
            </Typography>
          )}
        </View>
        <Icon icon={rtlChevronIcon} size="M" />
      </View>
      <View style={{ marginTop: theme.spacingXXS }}>
        <ChargingAllowance type="AC" {...allowances} allowance={plan?.allowances?.ac} usage={allowancesUsage?.ac} />
        <ChargingAllowance type="DC" {...allowances} allowance={plan?.allowances?.dc} usage={allowancesUsage?.dc} />
      </View>
    </Pressable>
  );
};
