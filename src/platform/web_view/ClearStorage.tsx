import { WebView as SystemWebView } from 'react-native-webview';

// A database that another view holds open is deleted once that view closes it; this page doesn't wait for it.
const html = `<script>
(async () => {
  localStorage.clear();
  for (const { name } of await indexedDB.databases()) indexedDB.deleteDatabase(name);
})().finally(() => window.ReactNativeWebView.postMessage('done'));
</script>`;

/** An unseen page of ours that poses as a page of `origin`, and empties that origin's storage. It requests nothing. */
export const ClearStorage = ({ origin, onDone }: { origin: string; onDone: () => void }) => (
  <SystemWebView<object>
    aria-hidden
    source={{ html, baseUrl: `${origin}/` }}
    onMessage={onDone}
    onError={onDone}
    onRenderProcessGone={onDone}
    containerStyle={{ opacity: 0 }}
  />
);
