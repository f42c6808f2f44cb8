/*
 * Connects the password form to the request that updates the profile. A successful change shows a
 * toast and leaves the screen. A failed one keeps the form open and hands it the refusal.
 */
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import type { PasswordChange } from '@/backend_client';
import { useToast } from '@/design_system';
import { useUpdateProfileMutation } from '@/features/profile/data/ProfileEndpoints';
import { useRefusal } from '@/shared/forms/useRefusal';

import { ChangePasswordForm } from './ChangePasswordForm';
import { ChangePasswordContainerTestID } from './testIds';

export const ChangePasswordContainer = () => {
  const { t } = useTranslation();
  const leave = useLeave();
  const { showSuccessToast } = useToast();
  const [updateProfile, { isLoading, error }] = useUpdateProfileMutation();
  // These are the names of the two form fields that are sent; the form's repeated password never
  // leaves it.
  const refusal = useRefusal(error, ['oldPassword', 'password']);

  const submit = async (change: PasswordChange) => {
    // The result carries a failure as `error`, so it is checked here instead of caught. Returning
    // early keeps the user on the form, which gets the same failure through `refusal`.
    if ((await updateProfile(change)).error) return;
    showSuccessToast(t('password:password_changed'), { props: { testID: ChangePasswordContainerTestID.SuccessToast } });
    leave();
  };

  return (
    <View style={{ flex: 1 }} testID={ChangePasswordContainerTestID.ChangePasswordContainer}>
      <ChangePasswordForm onSubmit={submit} isLoading={isLoading} error={refusal} />
    </View>
  );
};
