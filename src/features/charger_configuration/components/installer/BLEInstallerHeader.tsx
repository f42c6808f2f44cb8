import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { TopBar } from '@/design_system';
import { MenuButton } from '@/shared/headers/MenuButton';

export const BLEInstallerHeader = () => {
  const { t } = useTranslation();
  return (
    <SafeAreaView edges={['top']}>
      <TopBar title={t('ble-installer:main.title')} leftElement={<MenuButton />} />
    </SafeAreaView>
  );
};
