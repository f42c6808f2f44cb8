import { useTranslation } from '@/app/localisation/useTranslation';
import { MenuHeader } from '@/shared/headers/MenuHeader';

export const BLEInstallerHeader = () => {
  const { t } = useTranslation();
  return <MenuHeader options={{ title: t('ble-installer:main.title') }} route={{ name: 'BLEInstaller' }} />;
};
