/*
 * Lists the boundary's name, its level, and the error's message and stack in a box under the
 * fallback's text. It doesn't check the build itself: ErrorFallback draws it only in developer or
 * QA builds. An empty or missing name shows as 'Unknown'. The stack is the error's own, not
 * React's component stack, and scrolls inside 150 points of height; `nestedScrollEnabled` lets it
 * do so on Android within the fallback's own ScrollView.
 */
import { ScrollView, View } from 'react-native';

import { Icon } from '@/design_system/components/icon/Icon';
import { Typography } from '@/design_system/components/typography/Typography';
import { useTheme } from '@/design_system/theme/useTheme';

import type { ErrorFallbackProps } from './ErrorFallbackProps';

/** What testers want to know of an error. The texts aren't translated. */
export const DebugPanel = ({
  error,
  boundaryName,
  level,
}: Pick<ErrorFallbackProps, 'error' | 'boundaryName' | 'level'>) => {
  const { theme } = useTheme();
  return (
    <View
      style={{
        width: '100%',
        marginTop: theme.spacingM,
        padding: theme.spacingS,
        gap: theme.spacingXXS,
        borderRadius: theme.roundnessBorderRadius,
        backgroundColor: theme.color1,
      }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: theme.spacingXXS }}>
        <Icon icon="bug-beetle" size="S" />
        <Typography type="bodySmall" bold>
          Debug Info (Dev Only)
        </Typography>
      </View>
      <Typography type="tiny">{`Boundary: ${boundaryName || 'Unknown'}`}</Typography>
      <Typography type="tiny">{`Level: ${level ?? 'Unknown'}`}</Typography>
      <Typography type="tiny">{`Error: ${error.message}`}</Typography>
      {error.stack ? (
        <ScrollView style={{ maxHeight: 150 }} nestedScrollEnabled>
          <Typography type="miniature" style={{ fontFamily: 'monospace', fontSize: 10 }}>
            {error.stack}
          </Typography>
        </ScrollView>
      ) : null}
    </View>
  );
};
