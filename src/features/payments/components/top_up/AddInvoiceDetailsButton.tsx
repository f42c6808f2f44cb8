import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Button } from '@/design_system';

export const AddInvoiceDetailsButton = ({ testID }: { testID?: string }) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <Button leftIcon="plus" onPress={() => navigation.navigate('UserInvoice')} testID={testID}>
      {t('wallet:add-card-invoice-details-button')}
    </Button>
  );
};
