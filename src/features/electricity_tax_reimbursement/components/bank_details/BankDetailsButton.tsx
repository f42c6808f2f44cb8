import { useTranslation } from '@/app/localisation/useTranslation';
import { ScreenName } from '@/app/routes/ScreenName';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Button } from '@/design_system';

export const BankDetailsButton = ({ hasBankDetails }: { hasBankDetails: boolean }) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <Button
      leftIcon={hasBankDetails ? 'pencil-simple' : 'plus'}
      onPress={() => navigation.navigate(ScreenName.BankDetailsForm)}
    >
      {t(hasBankDetails ? 'profile:bank_details_edit' : 'profile:bank_details_add')}
    </Button>
  );
};
