import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateTo } from '@/app/routes/navigateTo';
import { ItemsGroup, useTheme } from '@/design_system';
import { useElectricityTaxReimbursementData } from '@/features/electricity_tax_reimbursement/components/useElectricityTaxReimbursementData';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { pictureOfMethod } from '@/features/payments/components/pictures/getCreditCardImage';
import { formatPaymentMethodTitle } from '@/features/payments/data/methods/paymentMethodRules';
import { usePaymentMethodsWithDefault } from '@/features/payments/data/methods/usePaymentMethodsWithDefault';
import { useGetProfileQuery } from '@/features/profile/data/ProfileEndpoints';
import { useSubscriptionData } from '@/features/subscriptions/data/useSubscriptionData';
import { useUserBalance } from '@/shared/operator_formats/useUserBalance';
import { LoggedInUserMenuContentTestIds } from '@/shared/screen_container/testIds';

import { checkSubscriptionsEnabled } from './checkSubscriptionsEnabled';
import { MenuTile } from './MenuTile';
import { SubscriptionMenuItem } from './SubscriptionMenuItem';

/** Who the user is, how they pay and what they have. */
export const UserSummary = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { currentData: profile } = useGetProfileQuery();
  const { defaultPaymentMethod } = usePaymentMethodsWithDefault();
  const hasWallet = Boolean(useSettings().features?.payments?.isBalanceEnabled);
  const balance = useUserBalance();
  const { isReimbursementsEnabled, formattedTotalAmount } = useElectricityTaxReimbursementData();
  const subscription = useSubscriptionData();

  return (
    <ItemsGroup rowGap={theme.spacingXS}>
      <MenuTile
        glyph="user-circle"
        title={[profile?.firstName, profile?.lastName].filter(Boolean).join(' ')}
        description={profile?.email ?? undefined}
        testID={LoggedInUserMenuContentTestIds.ProfileItem}
        onPress={() => navigateTo('UserStack')}
      />
      {subscription.hasPaymentProcessor && (
        <MenuTile
          glyph="credit-card"
          picture={defaultPaymentMethod && pictureOfMethod(defaultPaymentMethod)}
          title={defaultPaymentMethod ? formatPaymentMethodTitle(defaultPaymentMethod) : t('menu:no_payment_method')}
          description={t('menu:titles.payment_method_select')}
          testID={LoggedInUserMenuContentTestIds.PaymentMethod}
          onPress={() => navigateTo('PaymentsStack')}
        />
      )}
      {hasWallet && (
        <MenuTile
          glyph="coins"
          title={balance?.dualStackedFormattedAmount}
          description={t('wallet:title')}
          testID={LoggedInUserMenuContentTestIds.MyBalance}
          onPress={() => navigateTo('MyBalanceStack')}
        />
      )}
      {isReimbursementsEnabled && (
        <MenuTile
          glyph="money-wavy"
          title={formattedTotalAmount}
          description={t('electricityTaxReimbursement:title')}
          onPress={() => navigateTo('ElectricityTaxReimbursementStack')}
        />
      )}
      {checkSubscriptionsEnabled(subscription) && (
        <SubscriptionMenuItem
          userSubscription={subscription.userSubscription}
          onPress={() => navigateTo('SubscriptionsStack')}
        />
      )}
    </ItemsGroup>
  );
};
