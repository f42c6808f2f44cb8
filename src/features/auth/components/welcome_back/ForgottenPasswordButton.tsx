import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system';
import { showAlert } from '@/platform/dialogs/showAlert';
import { FormAlert } from '@/shared/forms/FormAlert';
import { useRefusal } from '@/shared/forms/useRefusal';

import { useForgotPasswordMutation } from '../../data/AuthEndpoints';
import { WelcomeBackContainerTestIds } from './WelcomeBackContainerTestIds';

/** Has an e-mail for a new password sent to the address that the user is about to sign in with. */
export const ForgottenPasswordButton = ({ email }: { email: string }) => {
  const { t } = useTranslation();
  const [forgotPassword, { isLoading, error }] = useForgotPasswordMutation();
  const refusal = useRefusal(error);

  const send = async () => {
    const { data } = await forgotPassword({ email });
    if (data) showAlert(t('forgotten:done-alert.header'), t('forgotten:done-alert.text'));
  };

  return (
    <>
      <Button type="text" isLoading={isLoading} onPress={send} testID={WelcomeBackContainerTestIds.ForgottenPassButton}>
        {t('login:button-forgotten')}
      </Button>
      <FormAlert message={refusal?.message} testID={WelcomeBackContainerTestIds.ForgottenPassError} />
    </>
  );
};
