package com.mirelund.tovalen;

import java.io.IOException;
import java.net.ProtocolException;
import okhttp3.Interceptor;
import okhttp3.Response;

/** Has a request take another line where the one it was given turned out to be closed before anything was written. */
final class OpenLines implements Interceptor {
  /** As many as the client keeps idle. */
  private static final int IDLE_LINES = 5;

  static final class ClosedLine extends ProtocolException {
    ClosedLine() {
      super("The connection was closed");
    }
  }

  @Override
  public Response intercept(Chain chain) throws IOException {
    for (int i = 0; i < IDLE_LINES; i++) {
      try {
        return chain.proceed(chain.request());
      } catch (ClosedLine closed) {
        // The next one may be open.
      }
    }
    return chain.proceed(chain.request());
  }
}
