import { useEffect, useEffectEvent } from 'react';
import { Pressable, View } from 'react-native';

import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import type { Term } from '@/backend_client';
import { Icon, Separator, Typography, useTheme } from '@/design_system';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { selectIsAuthenticated } from '../../data/state/authenticationSlice';
import { useGetTermsQuery } from '../../data/terms/TermsEndpoints';

/** The operator's documents. A link may name one of them, which then opens at once. */
export const ViewTermsOfServiceContainer = ({ termId }: { termId?: string }) => {
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const { data: terms = [], isLoading, isError, refetch } = useGetTermsQuery();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const open = (term: Term) => navigation.navigate('TermsOfService', { term });

  const openAsked = useEffectEvent(() => {
    const asked = terms.find(({ version_id }) => String(version_id) === termId);
    if (asked) open(asked);
  });
  useEffect(() => openAsked(), []);

  return (
    <ScreenContainerScrollView
      showLoading={isLoading}
      errorComponent={{ show: isError, onErrorRetry: () => void refetch() }}
    >
      {terms
        // Who has no account can't consent, but can read.
        .filter(({ consent_required }) => !consent_required || !isSignedIn)
        .map((term) => (
          <View key={term.version_id}>
            <Pressable
              role="button"
              onPress={() => open(term)}
              style={({ pressed }) => ({
                minHeight: theme.componentSizeL,
                paddingVertical: theme.spacingS,
                flexDirection: 'row',
                alignItems: 'center',
                justifyContent: 'space-between',
                gap: theme.spacingS,
                opacity: pressed ? 0.8 : 1,
              })}
            >
              <Typography
                type="controlLarge"
                bold
                numberOfLines={2}
                style={{ flexShrink: 1, color: theme.colorPrimary }}
              >
                {term.title}
              </Typography>
              <Icon icon={rtlChevronIcon} iconColor={theme.colorPrimary} />
            </Pressable>
            <Separator />
          </View>
        ))}
    </ScreenContainerScrollView>
  );
};
