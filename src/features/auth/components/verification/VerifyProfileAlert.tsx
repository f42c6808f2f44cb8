import { Pressable } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import { Alert } from '@/design_system';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';

import { selectIsAuthenticated } from '../../data/state/authenticationSlice';

/** Leads to the verification while the user's e-mail address or phone number is not confirmed. */
export const VerifyProfileAlert = () => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const { hasEmailVerified, hasPhoneVerified } = useProfileStatuses();
  if (!isSignedIn || (hasEmailVerified && hasPhoneVerified)) return null;
  return (
    <Pressable role="button" onPress={() => navigation.navigate('ProfileVerify')}>
      <Alert
        accessibilityRole="none"
        type="info"
        title={t('verify:verify-profile-map-alert-title')}
        message={t('verify:verify-profile-map-alert-message')}
      />
    </Pressable>
  );
};
