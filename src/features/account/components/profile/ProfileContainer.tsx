import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { ScreenName } from '@/app/routes/ScreenName';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import { Button, TableList, useTheme } from '@/design_system';
import { useCountrySubdivisionLabel } from '@/features/auth/data/profile_form/useCountrySubdivisionLabel';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { useGetProfileFieldsQuery, useGetProfileQuery } from '@/features/profile/data/ProfileEndpoints';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { AccountActions } from './AccountActions';
import { contactRows } from './contactRows';
import { InvoiceBlock } from './InvoiceBlock';
import { ProfileSection } from './ProfileSection';

export const ProfileContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const skip = !useAppSelector(selectIsAuthenticated);
  const { data: profile, isError, refetch } = useGetProfileQuery(undefined, { skip });
  const { data: rules } = useGetProfileFieldsQuery(undefined, { skip });
  const { countryList } = useSettings();
  const stateLabel = useCountrySubdivisionLabel(profile?.country);
  // Every change has the profile read again. If that fails, the known one stays, and with it the way to sign out.
  const hasFailed = isError && !profile;

  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <ScreenContainerScrollView
        errorComponent={{ show: hasFailed, onErrorRetry: () => void refetch() }}
        style={{ gap: theme.spacingM }}
      >
        <ProfileSection title={t('profile:details')} titleTestID="profile-container">
          <TableList rows={contactRows({ profile, fields: rules?.fields, countryList, stateLabel, t })} />
          <Button
            leftIcon="pencil-simple"
            onPress={() => navigation.navigate(ScreenName.UserDetails)}
            testID="profile-container-edit-profile-button"
          >
            {t('profile:edit_title')}
          </Button>
        </ProfileSection>
        <InvoiceBlock />
        <AccountActions flags={rules?.flags} />
      </ScreenContainerScrollView>
    </SafeAreaView>
  );
};
