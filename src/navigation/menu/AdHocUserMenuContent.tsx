import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateTo } from '@/app/routes/navigateTo';
import { useAppDispatch } from '@/app/state/hooks';
import { Button, ItemsGroup, Typography, useTheme } from '@/design_system';
import { openSignIn } from '@/features/active_session/data/ongoing/openSignIn';

import { MenuRow } from './MenuRow';
import { useOpenTerms } from './useOpenTerms';

/** The menu of users who look around without signing in. */
export const AdHocUserMenuContent = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const dispatch = useAppDispatch();
  const openTerms = useOpenTerms();
  return (
    <View style={{ justifyContent: 'center' }}>
      <Typography type="h1" heading={1} textAlign="center" style={{ marginBottom: theme.spacingS }}>
        {t('menu:welcome')}
      </Typography>
      <Button leftIcon="sign-in" style={{ marginBottom: theme.spacingL }} onPress={() => dispatch(openSignIn())}>
        {t('menu:login-or-register-button')}
      </Button>
      <ItemsGroup rowGap={theme.spacingXXS}>
        <MenuRow glyph="gear" title={t('menu:items.settings')} onPress={() => navigateTo('Settings')} />
        {openTerms && <MenuRow glyph="clipboard-text" title={t('menu:items.terms')} onPress={openTerms} />}
      </ItemsGroup>
    </View>
  );
};
