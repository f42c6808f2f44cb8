/*
 * Lays out the picture, a title, a message and up to two buttons. `GenericError` and
 * `GenericErrorRestricted` wrap it: they work out whether there is a way back and hand it in as
 * `onBack`, so this page needs no navigation itself. A button appears only if its function is
 * given.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button } from '@/design_system/components/button/Button';
import { Typography } from '@/design_system/components/typography/Typography';
import { SCREEN_COLUMN } from '@/design_system/theme/screenColumn';
import { useTheme } from '@/design_system/theme/useTheme';
import { useOnReachable } from '@/platform/reachability/useOnReachable';

import { defaultLayoutPaddings } from '../screen_container/defaultLayoutPaddings';
import { ErrorIllustration } from './ErrorIllustration';

/**
 * What callers of both wrappers may set. `onBack` is left out, because the wrappers derive it from
 * their own props.
 */
export interface ErrorPageProps {
  /**
   * Only a missing title or message gets the general text; an empty string stays empty.
   */
  title?: string;
  message?: string;
  /** Also called when the network comes back. Without it the page has no button to try again. */
  onRetry?: () => void;
  /** In place of the page's own style. */
  style?: StyleProp<ViewStyle>;
}

/** What the error pages have in common. */
export const ErrorPage = ({ title, message, onRetry, onBack, style }: ErrorPageProps & { onBack?: () => void }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // Hooks have to run on each render, so this one is called without `onRetry` too and then does
  // nothing.
  useOnReachable(() => onRetry?.());
  // A `style` from the caller replaces all of this, so the centring, the background and the
  // paddings go with it.
  const ownStyle = [
    { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.colorBase } as const,
    defaultLayoutPaddings(theme),
  ];
  // The back button is the primary one when it stands alone, and steps back beside a retry.
  return (
    <View style={style ?? ownStyle}>
      <View style={SCREEN_COLUMN}>
        <View style={{ alignItems: 'center', marginBottom: theme.spacingS }}>
          <ErrorIllustration />
        </View>
        <Typography type="h1" heading={2} textAlign="center" style={{ marginBottom: theme.spacingS }}>
          {title ?? t('common:generic-error.title')}
        </Typography>
        <Typography type="controlLarge" textAlign="center" style={{ marginBottom: theme.spacingS }}>
          {message ?? t('common:generic-error.message')}
        </Typography>
        {onRetry && (
          <Button onPress={onRetry} style={{ marginBottom: theme.spacingXS }}>
            {t('common:generic-error.retry-button')}
          </Button>
        )}
        {onBack && (
          <Button type={onRetry ? 'secondary' : 'primary'} onPress={onBack}>
            {t('common:generic-error.back-button')}
          </Button>
        )}
      </View>
    </View>
  );
};
