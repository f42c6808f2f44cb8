import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openURL } from '../links/openURL';
import { pageForFrame, readFrameEvent } from './framePages';
import { isSystemLink } from './isSystemLink';
import type { WebViewProps } from './types';

/**
 * A web page in a frame without an origin: its scripts can't read what the app stores. Frames don't tell where they are,
 * so a page that wants to be followed posts `{"type":"navigation","url":…}` to its parent.
 */
export const WebView = ({
  source,
  title,
  injectedScript,
  loadingView,
  onMessage,
  onNavigation,
  onNewWindow,
  onLoadEnd,
  isScrollable = true,
  backgroundColor = 'white',
  style,
  testID,
}: WebViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const reported = useRef<string>(null);
  const [isLoading, setIsLoading] = useState(true);
  const start = 'html' in source ? (source.baseUrl ?? 'about:blank') : source.address;

  const receive = useEffectEvent((text: string) => {
    const event = readFrameEvent(text);
    if (event?.type === 'navigation') {
      // HTML in a frame doesn't know which address it stands for.
      const url = event.url === 'about:srcdoc' ? start : event.url;
      reported.current = url;
      onNavigation?.({ url, isLoading: true });
    } else if (event?.type === 'link') {
      if (onNewWindow && !isSystemLink(event.url)) onNewWindow(event.url);
      else openURL(event.url).catch(() => {});
    } else onMessage?.({ text, url: reported.current ?? start });
  });

  useEffect(() => {
    const listen = ({ source: sender, data }: MessageEvent) => {
      if (sender === frame.current?.contentWindow && typeof data === 'string') receive(data);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  const finish = () => {
    setIsLoading(false);
    onNavigation?.({ url: reported.current ?? start, isLoading: false });
    onLoadEnd?.();
  };

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        title={title ?? ''}
        data-testid={testID}
        sandbox="allow-scripts allow-forms"
        {...('html' in source
          ? { srcDoc: pageForFrame(source.html, source.baseUrl, injectedScript) }
          : { src: source.address })}
        scrolling={isScrollable ? 'auto' : 'no'}
        onLoad={finish}
        style={{ flex: 1, width: '100%', height: '100%', border: 0, backgroundColor }}
      />
      {isLoading && <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>{loadingView}</View>}
    </View>
  );
};
