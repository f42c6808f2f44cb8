import type { StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { ScreenName } from '@/app/routes/ScreenName';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Button } from '@/design_system';

export const BankDetailsButton = ({
  hasBankDetails,
  style,
}: {
  hasBankDetails: boolean;
  style?: StyleProp<ViewStyle>;
}) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <Button
      leftIcon={hasBankDetails ? 'pencil-simple' : 'plus'}
      onPress={() => navigation.navigate(ScreenName.BankDetailsForm)}
      style={style}
    >
      {t(hasBankDetails ? 'profile:bank_details_edit' : 'profile:bank_details_add')}
    </Button>
  );
};
