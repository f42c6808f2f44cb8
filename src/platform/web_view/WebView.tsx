import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { WebView as SystemWebView } from 'react-native-webview';

import { linkHandler } from '../links/linkHandler';
import { openURL } from '../links/openURL';
import { appLinkOf } from './appLinkOf';
import { ClearStorage } from './ClearStorage';
import { isSystemLink } from './isSystemLink';
import { runOnce } from './runOnce';
import type { PageSource, WebViewProps } from './types';

const ANY_ORIGIN = ['*'];

const leaveToSystem = ({ url }: { url: string }): boolean => {
  if (!isSystemLink(url)) return true;
  openURL(url).catch(() => {});
  return false;
};

/** Opens the other app without asking whether it is there: phones deny that unless this app names it beforehand. */
const leaveToApp = (url: string, onNavigation: WebViewProps['onNavigation']): boolean => {
  const link = appLinkOf(url);
  if (!link) return true;
  // A page may also use such an address to say that it is done.
  onNavigation?.({ url, isLoading: true });
  linkHandler.open(link).catch(() => {});
  return false;
};

interface PageProps extends WebViewProps {
  /** The system has ended the page's process, for example for want of memory; the view stays white. */
  onTaken: () => void;
}

const Page = ({
  onTaken,
  source,
  title,
  injectedScript,
  loadingView,
  onMessage,
  onNavigation,
  onNewWindow,
  onLoadEnd,
  onLoadError,
  onHttpError,
  opensApps = false,
  isScrollable = true,
  isNestedScrollable = true,
  backgroundColor,
  style,
  testID,
}: PageProps) => {
  const hasCome = useRef(false);
  const isTouched = useRef(false);
  return (
    <SystemWebView<object>
      onTouchStart={() => {
        // A touch before the page is there can't have pressed a link: the page itself then leads on.
        isTouched.current ||= hasCome.current;
      }}
      testID={testID}
      accessibilityLabel={title}
      source={'html' in source ? source : { uri: source.address }}
      originWhitelist={ANY_ORIGIN}
      onShouldStartLoadWithRequest={opensApps ? ({ url }) => leaveToApp(url, onNavigation) : leaveToSystem}
      incognito
      javaScriptEnabled
      domStorageEnabled
      scalesPageToFit
      keyboardDisplayRequiresUserAction={false}
      allowsLinkPreview={false}
      focusable
      startInLoadingState
      renderLoading={() => <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>{loadingView}</View>}
      // Hides Android's own words for an address that can't be loaded. Sign-in pages end at such addresses, so only
      // `onLoadError` knows whether something has failed.
      renderError={
        onLoadError &&
        (() => (
          <View style={[StyleSheet.absoluteFill, { backgroundColor: backgroundColor ?? 'white' }]}>{loadingView}</View>
        ))
      }
      injectedJavaScript={injectedScript && runOnce(injectedScript)}
      scrollEnabled={isScrollable}
      showsHorizontalScrollIndicator={isScrollable}
      showsVerticalScrollIndicator={isScrollable}
      nestedScrollEnabled={isNestedScrollable}
      // Without this, Android opens such links in a view that nobody sees.
      setSupportMultipleWindows={onNewWindow !== undefined}
      onOpenWindow={onNewWindow && (({ nativeEvent }) => onNewWindow(nativeEvent.targetUrl))}
      onMessage={onMessage && (({ nativeEvent: { data, url } }) => onMessage({ text: data, url }))}
      onNavigationStateChange={({ url, loading, navigationType }) =>
        onNavigation?.({ url, isLoading: loading, navigationType, isByUser: isTouched.current })
      }
      onLoadEnd={() => {
        hasCome.current = true;
        onLoadEnd?.();
      }}
      onContentProcessDidTerminate={onTaken}
      onRenderProcessGone={onTaken}
      onError={(event) => {
        const { code, description, url, domain, loading } = event.nativeEvent;
        // Android doesn't wait long for the answer above, and may have tried to load an app's link as a page.
        if (opensApps && appLinkOf(url)) event.preventDefault();
        else onLoadError?.({ code, description, url, domain, isLoading: loading });
      }}
      onHttpError={
        onHttpError &&
        (({ nativeEvent: { statusCode, description, url } }) => onHttpError({ statusCode, description, url }))
      }
      containerStyle={style}
      style={{ backgroundColor }}
    />
  );
};

/** How often a page starts again that the phone has ended: if it takes too much memory, it would do so for ever. */
const MOST_BEGINNINGS = 5;

const originOf = (source: PageSource): string | undefined =>
  /^https?:\/\/[^/?#]+/i.exec('html' in source ? (source.baseUrl ?? '') : source.address)?.[0];

/**
 * A web page inside the app. It finds no cookies and no storage of earlier pages. Android keeps storage even for an
 * incognito view, so there the page's origin is emptied first. Other origins that the page leads on to keep their
 * storage: no script of ours is sure to run there before the page's own.
 */
export const WebView = (props: WebViewProps) => {
  const [clearedOrigin, setClearedOrigin] = useState<string>();
  const [timesTaken, setTimesTaken] = useState(0);
  const beginAnew = () => setTimesTaken((times) => Math.min(times + 1, MOST_BEGINNINGS));
  const origin = Platform.OS === 'android' ? originOf(props.source) : undefined;
  if (!origin || origin === clearedOrigin) return <Page key={timesTaken} {...props} onTaken={beginAnew} />;
  return (
    <View style={[styles.waiting, { backgroundColor: props.backgroundColor }, props.style]}>
      <ClearStorage key={origin} origin={origin} onDone={() => setClearedOrigin(origin)} />
      <View style={StyleSheet.absoluteFill}>{props.loadingView}</View>
    </View>
  );
};

const styles = StyleSheet.create({ waiting: { flex: 1 } });
