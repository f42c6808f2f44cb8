import type { PageNavigation } from '@/platform/web_view/types';

import { HtmlPage } from './HtmlPage';
import { pageAsked } from './pageAsked';
import { PageContainer } from './PageContainer';

interface Props {
  /** An address, percent-encoded, or HTML. */
  source: string;
  isHtml?: boolean;
  onNavigationStateChange?: (navigation: PageNavigation) => void;
}

export const GenericWebViewContainer = ({ source, isHtml = false, onNavigationStateChange }: Props) => {
  const page = pageAsked(source, isHtml);
  return (
    <PageContainer errorComponent={{ show: !page }}>
      {page && <HtmlPage source={page} onNavigation={onNavigationStateChange} />}
    </PageContainer>
  );
};
