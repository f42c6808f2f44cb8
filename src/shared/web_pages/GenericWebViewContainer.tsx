import type { PageNavigation } from '@/platform/web_view/types';

import { HtmlPage } from './HtmlPage';
import { pageAsked } from './pageAsked';
import { WebPageContainer } from './WebPageContainer';

interface Props {
  /** An address, percent-encoded, or HTML. */
  source: string;
  isHtml?: boolean;
  onNavigationStateChange?: (navigation: PageNavigation) => void;
}

export const GenericWebViewContainer = ({ source, isHtml = false, onNavigationStateChange }: Props) => {
  const page = pageAsked(source, isHtml);
  return (
    <WebPageContainer errorComponent={{ show: !page }}>
      {page && <HtmlPage source={page} onNavigation={onNavigationStateChange} />}
    </WebPageContainer>
  );
};
