package webview;

import android.graphics.Bitmap;
import android.webkit.GeolocationPermissions;
import android.webkit.PermissionRequest;

import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.uimanager.ThemedReactContext;
import com.facebook.react.uimanager.ViewManager;
import com.reactnativecommunity.webview.RNCWebChromeClient;
import com.reactnativecommunity.webview.RNCWebView;
import com.reactnativecommunity.webview.RNCWebViewManager;
import com.reactnativecommunity.webview.RNCWebViewPackage;
import com.reactnativecommunity.webview.RNCWebViewWrapper;

import java.util.Collections;
import java.util.List;

/**
 * The library's web view hands a page whatever the driver has allowed the app, without a question. Here no page gets
 * the camera or the position: it may be anybody's.
 */
public final class WaryWebViewPackage extends RNCWebViewPackage {
  @Override
  public List<ViewManager> createViewManagers(ReactApplicationContext context) {
    return Collections.singletonList(new WaryWebViewManager());
  }

  private static final class WaryWebViewManager extends RNCWebViewManager {
    @Override
    protected RNCWebViewWrapper createViewInstance(ThemedReactContext context) {
      RNCWebViewWrapper view = super.createViewInstance(context);
      view.getWebView().setWebChromeClient(new WaryClient(view.getWebView()));
      return view;
    }

    // With these two the library puts a client of its own in place of ours.

    @Override
    public void setAllowsFullscreenVideo(RNCWebViewWrapper view, boolean isAllowed) {}

    @Override
    public void setHasOnOpenWindowEvent(RNCWebViewWrapper view, boolean hasEvent) {
      ((WaryClient) view.getWebView().getWebChromeClient()).setHasOnOpenWindowEvent(hasEvent);
    }
  }

  private static final class WaryClient extends RNCWebChromeClient {
    WaryClient(RNCWebView view) {
      super(view);
    }

    @Override
    public void onPermissionRequest(PermissionRequest request) {
      request.deny();
    }

    @Override
    public void onGeolocationPermissionsShowPrompt(String origin, GeolocationPermissions.Callback callback) {
      callback.invoke(origin, false, false);
    }

    /** As in the library: without any, some versions of the web view crash at a video. */
    @Override
    public Bitmap getDefaultVideoPoster() {
      return Bitmap.createBitmap(50, 50, Bitmap.Config.ARGB_8888);
    }
  }
}
