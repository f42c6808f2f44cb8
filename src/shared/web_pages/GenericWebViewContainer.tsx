/*
 * Shows an address or HTML and, for an address, keeps the screen's title in step with the host of
 * the loaded page. `pageAsked` decides what may be shown, and null brings the error component
 * instead. Navigation events then go through `tellHost`, which compares each with the last loaded
 * host.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import type { PageNavigation } from '@/platform/web_view/types';

import { hostOf } from './hostOf';
import { HtmlPage } from './HtmlPage';
import { pageAsked } from './pageAsked';
import { WebPageContainer } from './WebPageContainer';

/** The title while a page begins to load: that page may never come, and the one before it stay. */
const SOMEWHERE = '…';

interface Props {
  /** An address, percent-encoded, or HTML. */
  source: string;
  isHtml?: boolean;
}

export const GenericWebViewContainer = ({ source, isHtml = false }: Props) => {
  const navigation = useNavigation();
  const page = pageAsked(source, isHtml);
  const host = useRef(page && 'address' in page ? hostOf(page.address) : undefined);
  const tellHost = ({ url, isLoading }: PageNavigation) => {
    const next = hostOf(url);
    // From a.example to b.example the title is "…" while b.example loads, and its name after that.
    // Within one host the name stays throughout.
    if (!isLoading) host.current = next;
    navigation.setOptions({ title: next && next === host.current ? next : SOMEWHERE });
  };
  return (
    <WebPageContainer errorComponent={{ show: !page }}>
      {page && (
        <HtmlPage
          source={page}
          onNavigation={isHtml ? undefined : tellHost}
          onLostTrack={() => navigation.setOptions({ title: SOMEWHERE })}
        />
      )}
    </WebPageContainer>
  );
};
