import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeftDrawer } from '@/app/routes/LeftDrawerContext';
import { useAppSelector } from '@/app/state/hooks';
import { EmbeddedWebAppTrigger, type OperatorContent } from '@/backend_client';
import { ItemsGroup, useTheme, useToast } from '@/design_system';
import { selectUserLanguage, selectUserTheme } from '@/features/app_settings/data/settingsSlice';
import { openURL } from '@/platform/links/openURL';
import { useEmbeddedWebApp } from '@/shared/web_pages/useEmbeddedWebApp';

import { MenuRow } from './MenuRow';

interface Props {
  items: NonNullable<OperatorContent['customMenuItems']>;
}

/** The operator's own entries: pages that open in the app where it has them embedded, else outside. */
export const CustomMenuItems = ({ items }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const drawer = useLeftDrawer();
  const { showErrorToast } = useToast();
  const { shouldTrigger, trigger } = useEmbeddedWebApp();
  const appLanguage = useAppSelector(selectUserLanguage);
  const appTheme = useAppSelector(selectUserTheme);

  const open = async (url = '') => {
    try {
      if (!shouldTrigger(EmbeddedWebAppTrigger.NoTrigger, { url })) return await openURL(url);
      await trigger(EmbeddedWebAppTrigger.NoTrigger, {
        url,
        appLanguage,
        appTheme,
        holderName: 'PublicChargingStack',
      });
      drawer?.current?.closeDrawer();
    } catch {
      showErrorToast(t('common:generic-error.message'));
    }
  };

  return (
    <ItemsGroup rowGap={theme.spacingXXS}>
      {items.map(({ id, text, url }) =>
        text || url ? <MenuRow key={id} description={text} onPress={() => void open(url)} /> : null,
      )}
    </ItemsGroup>
  );
};
