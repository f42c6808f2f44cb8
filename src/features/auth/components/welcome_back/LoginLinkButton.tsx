import { useTranslation } from '@/app/localisation/useTranslation';
import { useAuthNavigation } from '@/app/routes/useAppNavigation';
import { Button } from '@/design_system';
import { rtlDoubleChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { FormAlert } from '@/shared/forms/FormAlert';
import { useRefusal } from '@/shared/forms/useRefusal';
import { useVisit } from '@/shared/visit/useVisit';

import { useCreateLoginLinkMutation } from '../../data/AuthEndpoints';
import { mustSendLoginLink } from '../../data/login/loginMethods';
import { useLoginType } from '../../data/login/useLoginType';

interface Props {
  email: string;
  type: 'primary' | 'secondary';
}

/** Sends a login link, unless this address has one that still works, and opens the screen that waits for it. */
export const LoginLinkButton = ({ email, type }: Props) => {
  const { t } = useTranslation();
  const navigation = useAuthNavigation();
  const { activeLoginLink } = useLoginType();
  const [createLoginLink, { isLoading, error }] = useCreateLoginLinkMutation();
  const refusal = useRefusal(error);

  const { act } = useVisit();
  const send = () =>
    act(async (visit) => {
      if (mustSendLoginLink(email, activeLoginLink) && (await createLoginLink(email)).error) return;
      if (visit.isHere()) navigation.navigate('LoginLinkConfirmation');
    });

  return (
    <>
      <FormAlert message={refusal?.message} />
      <Button type={type} rightIcon={rtlDoubleChevronIcon} isLoading={isLoading} onPress={send}>
        {t('login:send-login-link-button')}
      </Button>
    </>
  );
};
