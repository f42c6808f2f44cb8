package network;

import androidx.annotation.NonNull;

import com.facebook.react.modules.network.CustomClientBuilder;

import java.io.IOException;

import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/**
 * When a connection breaks that was used before, the library's client sends again by itself what went unanswered: a
 * payment was made twice. It doesn't where a body can be written only once, as here that of each request which the
 * app's own client marks.
 */
public final class SentOnce implements CustomClientBuilder {
  private static final String MARK = "Sent-Once";

  @Override
  public void apply(OkHttpClient.Builder builder) {
    builder.addInterceptor((chain) -> chain.proceed(unmarked(chain.request())));
    builder.addNetworkInterceptor((chain) -> {
      Response response = chain.proceed(chain.request());
      RequestBody body = chain.request().body();
      if (body instanceof OneShot) ((OneShot) body).isSentOn = response.isRedirect();
      return response;
    });
  }

  private static Request unmarked(Request request) {
    if (request.header(MARK) == null) return request;
    RequestBody body = request.body();
    return request
        .newBuilder()
        .removeHeader(MARK)
        .method(request.method(), body == null ? null : new OneShot(body))
        .build();
  }

  private static final class OneShot extends RequestBody {
    private final RequestBody body;

    /** Who sends a request on to another address has not carried it out. */
    private volatile boolean isSentOn;

    OneShot(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return !isSentOn;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(@NonNull BufferedSink sink) throws IOException {
      isSentOn = false;
      body.writeTo(sink);
    }
  }
}
