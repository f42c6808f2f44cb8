import { SafeAreaView } from 'react-native-safe-area-context';

import type { PageNavigation } from '@/platform/web_view/types';

import { ScreenContainerView } from '../screen_container/ScreenContainerView';
import { HtmlPage } from './HtmlPage';
import { pageAsked } from './pageAsked';

interface Props {
  /** An address, percent-encoded, or HTML. */
  source: string;
  isHtml?: boolean;
  onNavigationStateChange?: (navigation: PageNavigation) => void;
}

export const GenericWebViewContainer = ({ source, isHtml = false, onNavigationStateChange }: Props) => {
  const page = pageAsked(source, isHtml);
  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={{ flex: 1 }}>
      <ScreenContainerView
        errorComponent={{ show: !page }}
        style={{ paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 }}
      >
        {page && <HtmlPage source={page} onNavigation={onNavigationStateChange} />}
      </ScreenContainerView>
    </SafeAreaView>
  );
};
