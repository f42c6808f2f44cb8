import { Keyboard } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeftDrawer } from '@/app/routes/LeftDrawerContext';
import { ButtonIcon } from '@/design_system';

/** Opens the home drawer. */
export const MenuButton = ({ testID }: { testID?: string }) => {
  const { t } = useTranslation();
  const drawer = useLeftDrawer();
  const open = () => {
    drawer?.current?.openDrawer();
    Keyboard.dismiss();
  };
  return <ButtonIcon icon="list" accessibilityLabel={t('filters:more-options')} testID={testID} onPress={open} />;
};
