import { StyleSheet, View } from 'react-native';
import { WebView as SystemWebView } from 'react-native-webview';

import { openURL } from '../links/openURL';
import { isSystemLink } from './isSystemLink';
import { runOnce } from './runOnce';
import type { WebViewProps } from './types';

const ANY_ORIGIN = ['*'];

const leaveToSystem = ({ url }: { url: string }): boolean => {
  if (!isSystemLink(url)) return true;
  openURL(url).catch(() => {});
  return false;
};

/** A web page inside the app. It finds no cookies and no storage of earlier pages, and leaves none. */
export const WebView = ({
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
  isScrollable = true,
  isNestedScrollable = true,
  backgroundColor,
  style,
  testID,
}: WebViewProps) => (
  <SystemWebView<object>
    testID={testID}
    accessibilityLabel={title}
    source={'html' in source ? source : { uri: source.address }}
    originWhitelist={ANY_ORIGIN}
    onShouldStartLoadWithRequest={leaveToSystem}
    incognito
    javaScriptEnabled
    domStorageEnabled
    scalesPageToFit
    keyboardDisplayRequiresUserAction={false}
    allowsLinkPreview={false}
    focusable
    startInLoadingState
    renderLoading={() => <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>{loadingView}</View>}
    injectedJavaScript={injectedScript && runOnce(injectedScript)}
    scrollEnabled={isScrollable}
    showsHorizontalScrollIndicator={isScrollable}
    showsVerticalScrollIndicator={isScrollable}
    nestedScrollEnabled={isNestedScrollable}
    // Else Android opens such links in a view that nobody sees.
    setSupportMultipleWindows={onNewWindow !== undefined}
    onOpenWindow={onNewWindow && (({ nativeEvent }) => onNewWindow(nativeEvent.targetUrl))}
    onMessage={onMessage && (({ nativeEvent: { data, url } }) => onMessage({ text: data, url }))}
    onNavigationStateChange={({ url, loading, navigationType }) =>
      onNavigation?.({ url, isLoading: loading, navigationType })
    }
    onLoadEnd={onLoadEnd}
    onError={({ nativeEvent: { code, description, url, domain, loading } }) =>
      onLoadError?.({ code, description, url, domain, isLoading: loading })
    }
    onHttpError={
      onHttpError &&
      (({ nativeEvent: { statusCode, description, url } }) => onHttpError({ statusCode, description, url }))
    }
    containerStyle={style}
    style={{ backgroundColor }}
  />
);
