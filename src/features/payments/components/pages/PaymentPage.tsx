import { SafeAreaView } from 'react-native-safe-area-context';

import type { WebViewProps } from '@/platform/web_view/types';
import { WebView } from '@/platform/web_view/WebView';
import { LoadingOverlay } from '@/shared/loading_overlay/LoadingOverlay';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

import { useIsAtBank } from './useIsAtBank';

/** A page of a bank or a payment processor, as the whole body of a screen. */
export const PaymentPage = (page: Omit<WebViewProps, 'loadingView'>) => {
  useIsAtBank();
  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <ScreenContainerView style={{ paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 }}>
        <WebView testID="webview" loadingView={<LoadingOverlay />} takesPagesWord opensApps {...page} />
      </ScreenContainerView>
    </SafeAreaView>
  );
};
