import brand from '@brand/app.json';
import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAuthNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { Separator, Typography } from '@/design_system';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { useRefusal } from '@/shared/forms/useRefusal';

import { useLoginType } from '../../data/login/useLoginType';
import { useRegister } from '../../data/register/useRegister';
import { askForTermConsent, selectTermConsent } from '../../data/state/authenticationSlice';
import { termsToAsk } from '../../data/terms/consentRules';
import { useGetTermsQuery } from '../../data/terms/TermsEndpoints';
import { ChangeEmailButton } from '../sign_in_page/ChangeEmailButton';
import { SignInPage } from '../sign_in_page/SignInPage';
import { SignUpContainerTestIds } from './SignUpContainerTestIds';
import { SignUpForm } from './SignUpForm';
import { useExternalSignUp } from './useExternalSignUp';

export const SignUpContainer = ({ email }: { email: string }) => {
  const { t } = useTranslation();
  const navigation = useAuthNavigation();
  const { register, error, isLoading } = useRegister();
  const { externalSignUpUrl } = useLoginType();
  const signUpElsewhere = useExternalSignUp();
  const refusal = useRefusal(error, ['password']);
  const { data: operatorTerms = [] } = useGetTermsQuery();
  const dispatch = useAppDispatch();
  const country = useAppSelector(selectOperatorCountry);
  const consent = useAppSelector((state) => selectTermConsent(state, { email, country }));
  /** The password that was typed before the user was sent to the terms. */
  const [waitingPassword, setWaitingPassword] = useState<string>();

  const submit = async ({ password }: { password: string }) => {
    if (externalSignUpUrl) return signUpElsewhere(externalSignUpUrl, email);
    // An operator may have terms for purchases alone.
    if (consent || termsToAsk(operatorTerms, false).length === 0) return register({ email, password, terms: consent });
    setWaitingPassword(password);
    dispatch(askForTermConsent({ email, country }));
    navigation.navigate('Terms');
  };

  /** Registers the user once they have answered the terms. Without an answer the form is as they left it. */
  const comeBackFromTerms = async () => {
    if (waitingPassword !== undefined && consent) await register({ email, password: waitingPassword, terms: consent });
    setWaitingPassword(undefined);
  };

  return (
    <SignInPage onFocus={comeBackFromTerms}>
      <Typography type="h1" heading={1} testID={SignUpContainerTestIds.SetPasswordTitle}>
        {t(externalSignUpUrl ? 'register:external-signup-title' : 'register:set-password-title', {
          appName: brand.name,
        })}
      </Typography>
      <SignUpForm
        onSubmit={submit}
        isLoading={waitingPassword !== undefined || isLoading}
        error={refusal}
        showPasswordField={!externalSignUpUrl}
        inputTestId={SignUpContainerTestIds.PasswordInput}
        buttonTestId={SignUpContainerTestIds.SubmitButton}
      />
      <Separator />
      <ChangeEmailButton testID={SignUpContainerTestIds.ChangeEmailAddressButton} />
    </SignInPage>
  );
};
