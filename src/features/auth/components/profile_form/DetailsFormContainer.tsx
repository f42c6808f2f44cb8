import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useLeave } from '@/app/routes/useLeave';
import { useAppSelector } from '@/app/state/hooks';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import {
  useGetProfileFieldsQuery,
  useGetProfileQuery,
  useUpdateProfileMutation,
} from '@/features/profile/data/ProfileEndpoints';
import { selectShouldShowPostSignUpFlow } from '@/features/profile/data/userSetupSlice';
import { KeyboardAvoidingViewComponent } from '@/shared/keyboard_avoiding/KeyboardAvoidingViewComponent';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { profilePayload } from '../../data/profile_form/profileFormValues';
import { selectIsAuthenticated, selectSsoDetails } from '../../data/state/authenticationSlice';
import { useNextStepPostSignUpFlow } from '../post_sign_up/useNextStepPostSignUpFlow';
import { DetailsForm } from './DetailsForm';
import { DetailsContainerTestID, DetailsFormTestIds } from './DetailsFormTestIds';
import type { DetailsValues } from './useDetailsForm';

interface Props {
  /** Called after a save, in place of opening the next step. */
  onSuccess?: () => void;
}

export const DetailsFormContainer = ({ onSuccess }: Props) => {
  const scrollView = useRef<ScrollView>(null);
  const leave = useLeave();
  const skip = !useAppSelector(selectIsAuthenticated);
  const isInPostSignUpFlow = useAppSelector(selectShouldShowPostSignUpFlow);
  const ssoDetails = useAppSelector(selectSsoDetails);
  const { nextStepPostSignUpFlow } = useNextStepPostSignUpFlow();
  const { countryList } = useSettings();
  const profile = useGetProfileQuery(undefined, { skip });
  const profileFields = useGetProfileFieldsQuery(undefined, { skip });
  const [updateProfile, { isLoading, error }] = useUpdateProfileMutation();

  const profileData = profile.data && profileFields.data && { ...profileFields.data, ...profile.data };
  // A failed save has the profile read again. If that fails too, the form stays with what was typed.
  const hasFailed = !profileData && (profile.isError || profileFields.isError);
  if (!profileData && !hasFailed) return null;

  const readAgain = () => {
    void profile.refetch();
    if (profileFields.isError) void profileFields.refetch();
  };
  const save = async (change: DetailsValues) => {
    if ((await updateProfile(profilePayload(change))).error) return;
    if (onSuccess) onSuccess();
    else if (isInPostSignUpFlow) nextStepPostSignUpFlow();
    else leave();
  };

  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <KeyboardAvoidingViewComponent style={{ flex: 1 }} testID={DetailsContainerTestID.DetailsView}>
        <ScreenContainerScrollView
          ref={scrollView}
          errorComponent={{ show: hasFailed, onErrorRetry: readAgain }}
          testID={DetailsFormTestIds.ScrollContainer}
        >
          {profileData && (
            <DetailsForm
              scrollViewRef={scrollView}
              onSubmit={save}
              isLoading={isLoading}
              profileData={profileData}
              countries={countryList}
              error={error}
              ssoCollectedFields={ssoDetails?.collectedFields}
            />
          )}
        </ScreenContainerScrollView>
      </KeyboardAvoidingViewComponent>
    </SafeAreaView>
  );
};
