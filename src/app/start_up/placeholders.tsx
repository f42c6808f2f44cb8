import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Button, Typography, useTheme } from '@/design_system';
import { selectIsAuthenticated } from '@/features/auth/data';

// Each stands in for a part of its name that the navigation is to bring.

interface ContainerProps {
  showErrorComponent: boolean;
  errorCode?: number;
  onErrorRetry: () => void;
  children: ReactNode;
}

export const ScreenContainerViewRestricted = ({
  showErrorComponent,
  errorCode,
  onErrorRetry,
  children,
}: ContainerProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  if (!showErrorComponent) return <View style={{ flex: 1 }}>{children}</View>;
  return (
    <View
      style={{
        flex: 1,
        justifyContent: 'center',
        gap: theme.spacingS,
        padding: theme.spacingM,
        backgroundColor: theme.colorBase,
      }}
    >
      <Typography type="h1" bold textAlign="center">
        {t('common:generic-error.title')}
      </Typography>
      <Typography type="bodyBig" textAlign="center">
        {t('common:generic-error.message-with-code', { code: errorCode ?? '' })}
      </Typography>
      <Button onPress={onErrorRetry}>{t('common:generic-error.retry-button')}</Button>
    </View>
  );
};

export const PortalProvider = ({ children }: { children: ReactNode }) => children;

export const RootNavigation = () => {
  const { theme } = useTheme();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.colorBase }}>
      <Typography type="h1" bold>
        {isSignedIn ? 'Signed in' : 'Signed out'}
      </Typography>
    </View>
  );
};
