import { useTranslation } from '@/app/localisation/useTranslation';
import { useAuthNavigation } from '@/app/routes/useAppNavigation';
import { Button } from '@/design_system';
import { rtlChevronLeftIcon } from '@/shared/chevron/rtlChevronIcons';

/** Leads back to the first step of the sign-in. */
export const ChangeEmailButton = ({ testID }: { testID?: string }) => {
  const { t } = useTranslation();
  const navigation = useAuthNavigation();
  return (
    <Button
      type="text"
      size="M"
      leftIcon={rtlChevronLeftIcon}
      onPress={() => navigation.popTo('Login')}
      testID={testID}
    >
      {t('register:change-email-address')}
    </Button>
  );
};
