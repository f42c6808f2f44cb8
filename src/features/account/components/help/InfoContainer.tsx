/*
 * Builds the help screen from the operator's content, with the help desk above the questions. The
 * content is read again on focus and on retry. Both parts accept missing content and then render
 * nothing, so they need no guard here.
 */
import { SafeAreaView } from 'react-native-safe-area-context';

import { ScreenName } from '@/app/routes/ScreenName';
import { useTheme } from '@/design_system';
import { useGetContentQuery } from '@/features/operator_country/data/ContentEndpoints';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { Faqs } from './Faqs';
import { Help } from './Help';

export const InfoContainer = () => {
  const { theme } = useTheme();
  // `content` and `isError` can both be set when a later read fails after an earlier one
  // succeeded; the error view shows only when there is no content to fall back on.
  const { data: content, isLoading, isError, refetch } = useGetContentQuery();
  const readAgain = () => void refetch();
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={{ flex: 1, backgroundColor: theme.colorBase }}>
      <ScreenContainerScrollView
        showLoading={isLoading}
        skeletonLoaderType={ScreenName.Help}
        // A driver stranded without a network needs the known phone number, and a longer warning would cover it.
        errorComponent={{ show: isError && !content, onErrorRetry: readAgain }}
        offlineMessage=""
        onFocus={readAgain}
      >
        <Help help={content?.helpCenter} style={{ marginBottom: theme.spacingL }} />
        <Faqs faqs={content?.faq} />
      </ScreenContainerScrollView>
    </SafeAreaView>
  );
};
