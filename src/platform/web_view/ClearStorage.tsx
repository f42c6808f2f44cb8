import { WebView as SystemWebView } from 'react-native-webview';

// A database that another view holds open is deleted once that lets go; nobody waits for it here.
const html = `<script>
(async () => {
  localStorage.clear();
  for (const { name } of await indexedDB.databases()) indexedDB.deleteDatabase(name);
})().finally(() => window.ReactNativeWebView.postMessage('done'));
</script>`;

/** An unseen page of ours that takes on an origin and empties what its pages have stored. It requests nothing. */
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
