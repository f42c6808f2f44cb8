import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateIn } from '@/app/routes/navigateTo';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useInvoiceDetails } from '@/features/profile/data/useInvoiceDetails';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';

import { type ChargerNotice, isHomeChargingDisabledWhenProfileIsIncomplete } from '../../data/page/statusTile';

interface SubscriptionNotices {
  shouldShowSubscriptionOwnerInfo: boolean;
  shouldShowSubscriptionMemberInfo: boolean;
}

export const useChargerNoticeInfo = (subscription: SubscriptionNotices): ChargerNotice | undefined => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { hasMissingInvoiceDetails } = useInvoiceDetails();
  const { profileFields, hasProfileCompleted, hasEmailVerified, hasPhoneVerified } = useProfileStatuses();

  if (hasMissingInvoiceDetails) {
    return {
      message: t('verify:cannot-start-charging.invoice-details-missing-new'),
      onPress: () => navigateIn('UserStack', 'UserInvoice'),
    };
  }
  if (subscription.shouldShowSubscriptionOwnerInfo)
    return { message: t('personalAssets:activate-subscription-notice') };
  if (subscription.shouldShowSubscriptionMemberInfo)
    return { message: t('personalAssets:no-active-subscription-owner-notice') };
  const isComplete = hasProfileCompleted && hasEmailVerified && hasPhoneVerified;
  if (isComplete || !isHomeChargingDisabledWhenProfileIsIncomplete(profileFields?.fields)) return undefined;
  return {
    message: t('personalAssets:complete-profile-notice'),
    onPress: () => navigation.navigate('ProfileVerify'),
  };
};
