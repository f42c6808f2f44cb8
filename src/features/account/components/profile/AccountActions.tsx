/*
 * Offers what users can do with their account: change the password, export their data, remove the
 * account and sign out. The password button depends on how the user signed in, the next two on the
 * profile's flags, and signing out is always offered. The loading states that the hooks return tie
 * the buttons together, so that an export and a removal can't be started over each other.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { ScreenName } from '@/app/routes/ScreenName';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import { LoginGrantTypeEnum, type ProfileFields } from '@/backend_client';
import { Button } from '@/design_system';
import { useSignOut } from '@/features/auth/components/logout/useSignOut';
import { canUsePassword } from '@/features/auth/data/login/loginMethods';
import { selectProvider } from '@/features/auth/data/state/authenticationSlice';
import { useGetLoginAndSignupSettingsQuery } from '@/features/operator_settings/data/SettingsEndpoints';

import { ProfileSection } from './ProfileSection';
import { useDeleteProfileAlert } from './useDeleteProfileAlert';
import { useExportUserData } from './useExportUserData';

/**
 * `flags` may be missing; export and removal then stay hidden, since each shows only when its own
 * flag is set.
 */
export const AccountActions = ({ flags }: { flags: ProfileFields['flags'] }) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { data: loginSettings } = useGetLoginAndSignupSettingsQuery();
  const provider = useAppSelector(selectProvider);
  // Both conditions must hold: the operator's login type allows passwords, and this user signed in
  // with one. Someone who signed in another way gets no button even where passwords are allowed.
  const hasPassword = canUsePassword(loginSettings?.loginType) && provider === LoginGrantTypeEnum.Password;
  // While an export runs, removal and signing out are disabled, so the session isn't ended from
  // here before the export is done.
  const { isLoading: isExporting, handleExportData } = useExportUserData();
  // A running removal likewise disables export and signing out, while its own button shows the
  // progress.
  const { isProfileDeleteLoading: isRemoving, openDeleteAccountAlert } = useDeleteProfileAlert();
  const { handleLogout, isLogoutInProgress } = useSignOut();

  return (
    <ProfileSection title={t('profile:other-section-title')}>
      {hasPassword && (
        <Button leftIcon="lock-key" onPress={() => navigation.navigate(ScreenName.ChangePassword)}>
          {t('profile:button.password')}
        </Button>
      )}
      {flags?.allow_user_to_export_private_data ? (
        <Button
          type="secondary"
          leftIcon="export"
          isLoading={isExporting}
          disabled={isRemoving}
          onPress={handleExportData}
        >
          {t('profile:button.export')}
        </Button>
      ) : null}
      {flags?.allow_user_to_remove_own_account ? (
        <Button
          type="secondary"
          leftIcon="user-minus"
          isLoading={isRemoving}
          disabled={isExporting}
          onPress={openDeleteAccountAlert}
        >
          {t('profile:button.remove')}
        </Button>
      ) : null}
      <Button
        type="secondary"
        leftIcon="sign-out"
        isLoading={isLogoutInProgress}
        disabled={isExporting || isRemoving}
        onPress={handleLogout}
        testID="profile-container-logout-button"
      >
        {t('profile:button.logout')}
      </Button>
    </ProfileSection>
  );
};
