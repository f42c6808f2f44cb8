import { useEffect, useEffectEvent, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { EmbeddedWebAppNavigationType, EmbeddedWebAppTrigger } from '@/backend_client';
import { openURL } from '@/platform/links/openURL';
import { LoadingOverlay } from '@/shared/loading_overlay/LoadingOverlay';
import { HtmlPage, type ParsedMessage } from '@/shared/web_pages/HtmlPage';
import { LoadingProgressBar } from '@/shared/web_pages/LoadingProgressBar';
import { PageHeader } from '@/shared/web_pages/PageHeader';
import { WebPageContainer } from '@/shared/web_pages/WebPageContainer';

import { selectedEmbeddedApp } from '../data/embeddedWebAppSlice';
import { embeddedPageFollower } from './embeddedPageFollower';
import { nonceIn } from './nonceIn';
import { useEmbeddedWebAppNavigation } from './useEmbeddedWebAppNavigation';

interface Props {
  /** HTML or an address. */
  source: string;
  isHtml?: boolean;
}

/** One of the operator's own web apps, over the whole screen. */
export const EmbeddedWebAppContainer = ({ source, isHtml = false }: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { navigate } = useEmbeddedWebAppNavigation();
  const app = useAppSelector(selectedEmbeddedApp);
  const [page] = useState(() => embeddedPageFollower(app ?? { url: '' }));
  const [hasFailed, setHasFailed] = useState(false);
  const [isSigningIn, setIsSigningIn] = useState(false);
  const oneAtATime = useOneAtATime();
  const [hasLostTrack, setHasLostTrack] = useState(false);

  // Once the app's closing address can't be seen any more, the user closes the app by a button.
  const type = hasLostTrack ? EmbeddedWebAppNavigationType.Close : app?.navigationType;
  const hasHeader = type !== EmbeddedWebAppNavigationType.None;
  const leave = useEffectEvent(() => void navigate(type === 'close' ? 'close' : 'back'));
  useEffect(() => {
    navigation.setOptions({
      headerShown: hasHeader,
      header: () => <PageHeader closes={type === EmbeddedWebAppNavigationType.Close} onPress={() => leave()} />,
    });
  }, [navigation, type, hasHeader]);

  const receive = ({ content, url }: ParsedMessage) => {
    const isSignUp = app?.trigger === EmbeddedWebAppTrigger.OnSignUp;
    if (isSigningIn || !isSignUp || content === undefined || !page.isHome(url)) return;
    setIsSigningIn(true);
    void oneAtATime(() => navigate('close', { nonce: nonceIn(content) }));
  };

  const openOutside = (url: string) => {
    if (!page.isHome(url)) openURL(url).catch(() => {});
  };

  return (
    <>
      <WebPageContainer
        hasHeader={hasHeader}
        errorComponent={{ show: hasFailed, message: t('embedded-web-app:error-message') }}
      >
        <HtmlPage
          source={isHtml ? { html: source, baseUrl: app?.url } : { address: source }}
          loadingView={<LoadingProgressBar />}
          onNavigation={({ url, isByUser }) => {
            const way = page.follow(url, isByUser);
            // Ignored during a sign-in, which going back would end.
            if (way) void oneAtATime(() => navigate(way));
          }}
          onLostTrack={() => setHasLostTrack(true)}
          onMessage={receive}
          onNewWindow={openOutside}
          onLoadError={() => setHasFailed(true)}
        />
      </WebPageContainer>
      {isSigningIn && <LoadingOverlay />}
    </>
  );
};
