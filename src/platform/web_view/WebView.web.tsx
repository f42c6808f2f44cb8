import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openURL } from '../links/openURL';
import { type FrameEvent, pageForFrame, readFrameEvent } from './framePages';
import { isSystemLink } from './isSystemLink';
import type { WebViewProps } from './types';

const SANDBOX = 'allow-scripts allow-forms';

const newSecret = () => crypto.getRandomValues(new Uint32Array(4)).join('-');

/**
 * A web page in a frame without an origin: its scripts can't read what the app stores. Frames don't tell where they
 * are, so the app knows only the page that it put there itself, and where the links of given HTML lead. Other pages may
 * post `{"type":"navigation","url":…}` to their parent. Nobody can check that, so it counts only with `takesPagesWord`.
 */
export const WebView = ({
  source,
  title,
  injectedScript,
  loadingView,
  onMessage,
  onNavigation,
  onLostTrack,
  takesPagesWord = false,
  onNewWindow,
  onLoadEnd,
  opensApps = false,
  isScrollable = true,
  backgroundColor = 'white',
  style,
  testID,
}: WebViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const reported = useRef<string>(null);
  const [isLoading, setIsLoading] = useState(true);
  const [secret] = useState(newSecret);
  const bridge =
    onMessage || onNewWindow || onNavigation ? { secret, takesMessages: onMessage !== undefined } : undefined;
  const start = 'html' in source ? (source.baseUrl ?? 'about:blank') : source.address;

  const receive = useEffectEvent((event: FrameEvent) => {
    if (event.type === 'message') onMessage?.({ text: event.text, url: event.isFromOwnHtml ? start : '' });
    else if (event.type === 'navigation') {
      if (!event.isFromOwnHtml && !takesPagesWord) return;
      // HTML in a frame doesn't know the address of the page that it shows.
      const url = event.url === 'about:srcdoc' ? start : event.url;
      reported.current = url;
      // Only HTML that the app has put there reports pressed links.
      onNavigation?.({ url, isLoading: true, isByUser: event.isFromOwnHtml });
    } else if (onNewWindow && !isSystemLink(event.url)) onNewWindow(event.url);
    else openURL(event.url).catch(() => {});
  });

  useEffect(() => {
    const listen = ({ source: sender, data }: MessageEvent) => {
      const event = sender === frame.current?.contentWindow && readFrameEvent(data, secret);
      if (event) receive(event);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [secret]);

  const finish = () => {
    setIsLoading(false);
    if (isLoading || takesPagesWord) onNavigation?.({ url: reported.current ?? start, isLoading: false });
    else onLostTrack?.();
    onLoadEnd?.();
  };

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        title={title ?? ''}
        data-testid={testID}
        sandbox={opensApps ? `${SANDBOX} allow-top-navigation-to-custom-protocols` : SANDBOX}
        {...('html' in source ? { srcDoc: pageForFrame(source, bridge, injectedScript) } : { src: source.address })}
        scrolling={isScrollable ? 'auto' : 'no'}
        onLoad={finish}
        style={{ flex: 1, width: '100%', height: '100%', border: 0, backgroundColor }}
      />
      {isLoading && <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>{loadingView}</View>}
    </View>
  );
};
