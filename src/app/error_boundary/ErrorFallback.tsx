/*
 * Draws a warning with a title and message chosen by the boundary's level, and a way back unless
 * the level is Component. That button goes back in the navigation where it can, and otherwise
 * resets the boundary. Developer and QA builds add the error's details, and in debug mode a button
 * that throws a test error. ErrorBoundary uses it by default; an error thrown while the fallback
 * itself draws passes to the next boundary above.
 */
import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/design_system/components/button/Button';
import { Icon } from '@/design_system/components/icon/Icon';
import { SpacingComponent } from '@/design_system/components/spacing_component/SpacingComponent';
import { Typography } from '@/design_system/components/typography/Typography';
import { useTheme } from '@/design_system/theme/useTheme';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { isDevOrQaEnvironment } from '../backend/isQAEnvironment';
import type { TextKey } from '../localisation/TextKey';
import { useTranslation } from '../localisation/useTranslation';
import { DebugPanel } from './DebugPanel';
import { ErrorBoundaryLevel } from './ErrorBoundaryLevel';
import type { ErrorFallbackProps } from './ErrorFallbackProps';
import { useErrorDebugMode } from './useErrorDebugMode';

/**
 * Component, Screen and a missing level share the last message.
 */
const messageKey = (level?: ErrorBoundaryLevel): TextKey => {
  if (level === ErrorBoundaryLevel.Navigation) return 'common:errorBoundary.navigationError';
  return level === ErrorBoundaryLevel.Feature
    ? 'common:errorBoundary.featureError'
    : 'common:errorBoundary.componentError';
};

/** Stands where something could not be drawn. */
export const ErrorFallback = ({ error, onReset, boundaryName, level }: ErrorFallbackProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // Added to the 20 points of padding, so the content keeps clear of notches and system bars: an
  // inset of 47 gives 67.
  const { top, bottom } = useSafeAreaInsets();
  const { shouldShowErrorDebugUI } = useErrorDebugMode();
  // `useNavigation` would throw where a boundary stands above all screens.
  const ownNavigation = use(NavigationContext);
  // Reaches the container's navigation where the boundary stands inside it but outside any screen.
  const rootNavigation = use(NavigationContainerRefContext);
  // The nearest navigation wins. With neither present this is undefined, `canGoBack` isn't called,
  // and `leave` runs onReset.
  const navigation = ownNavigation ?? rootNavigation;

  /** Where there is nowhere to go back to, the only way on is to begin anew. */
  const leave = () => (navigation?.canGoBack() ? navigation.goBack() : onReset());

  // Thrown from a press handler, so it goes to the global error handler and not to a React
  // boundary, unlike the error of DebugErrorTrigger, which is thrown while drawing.
  const triggerTestError = () => {
    throw new Error(`[TEST ERROR] Triggered from ${boundaryName || 'ErrorBoundary'} fallback UI`);
  };

  // `flexGrow: 1` centres short content and still lets long content scroll. A boundary without a
  // level gets the button too, as only Component is excluded. The arrow is mirrored in
  // right-to-left layouts, so that it points the way back there as well.
  return (
    <View style={{ flex: 1, backgroundColor: theme.colorBase }}>
      <ScrollView
        contentContainerStyle={{
          flexGrow: 1,
          alignItems: 'center',
          justifyContent: 'center',
          paddingTop: top + 20,
          paddingBottom: bottom + 20,
          paddingHorizontal: theme.spacingM,
        }}
      >
        <Icon icon="warning" size="XXL" iconColor={theme.colorDanger} />
        <SpacingComponent size="S" />
        <Typography type="h1" bold textAlign="center" heading={1}>
          {t(
            level === ErrorBoundaryLevel.Navigation
              ? 'common:errorBoundary.navigationTitle'
              : 'common:errorBoundary.defaultTitle',
          )}
        </Typography>
        <SpacingComponent size="XS" />
        <Typography type="bodyBig" textAlign="center" style={{ color: theme.colorTextMuted }}>
          {t(messageKey(level))}
        </Typography>
        <SpacingComponent size="S" />
        {level !== ErrorBoundaryLevel.Component && (
          <Button
            type="secondary"
            leftIcon={isRTLEnabled() ? 'arrow-right' : 'arrow-left'}
            style={{ width: '100%', maxWidth: 300 }}
            onPress={leave}
          >
            {t('common:errorBoundary.goBack')}
          </Button>
        )}
        {isDevOrQaEnvironment && <DebugPanel error={error} boundaryName={boundaryName} level={level} />}
      </ScrollView>
      {shouldShowErrorDebugUI && (
        <Pressable
          accessibilityRole="button"
          onPress={triggerTestError}
          style={{
            position: 'absolute',
            top: 10,
            right: 10,
            flexDirection: 'row',
            alignItems: 'center',
            gap: theme.spacingXXS,
            padding: theme.spacingXS,
            borderRadius: theme.roundnessBorderRadius,
            backgroundColor: theme.colorDanger,
          }}
        >
          <Icon icon="bug-beetle" size="S" iconColor={theme.colorTextOnPrimary} />
          <Typography type="tiny" bold style={{ color: theme.colorTextOnPrimary }}>
            Trigger Test Error
          </Typography>
        </Pressable>
      )}
    </View>
  );
};
