package network;

import androidx.annotation.NonNull;

import com.facebook.react.modules.network.CustomClientBuilder;

import java.io.IOException;

import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okio.BufferedSink;

/**
 * When a connection breaks that was used before, the library's client sends again by itself what went unanswered: a
 * payment was made twice. It doesn't where a body can be written only once.
 */
public final class SentOnce implements CustomClientBuilder {
  @Override
  public void apply(OkHttpClient.Builder builder) {
    builder.addInterceptor((chain) -> chain.proceed(sentOnce(chain.request())));
  }

  private static Request sentOnce(Request request) {
    RequestBody body = request.body();
    return body == null ? request : request.newBuilder().method(request.method(), new OneShot(body)).build();
  }

  private static final class OneShot extends RequestBody {
    private final RequestBody body;

    OneShot(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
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
      body.writeTo(sink);
    }
  }
}
