package com.mirelund.tovalen;

import java.io.IOException;
import java.io.InterruptedIOException;
import java.net.ProtocolException;
import java.net.Socket;
import java.net.SocketTimeoutException;
import okhttp3.Connection;
import okhttp3.Interceptor;
import okhttp3.Protocol;
import okhttp3.Request;
import okhttp3.Response;

/**
 * The HTTP client repeats requests by itself: where a connection breaks, also after the service has taken the request, and
 * where an answer asks for it. What writes would count twice. Whether it has arrived is for the scripts to find out.
 */
final class WritesOnce implements Interceptor {
  /** Asked for by GET, and yet it writes: so the chat tells of a photo. */
  private static final String TELLS_OF_FILE = "publish-file";

  /** Bytes that may wait in the phone. A line's sign of life waits behind them: a slow one would be given up under a photo. */
  private static final int SENT_AHEAD = 65_536;

  private static boolean isRead(Request request) {
    return request.method().equals("GET") && !request.url().pathSegments().contains(TELLS_OF_FILE);
  }

  /** Services close idle lines, which the client looks for only after ten seconds. HTTP/2 tells of it. */
  private static boolean isClosed(Connection line) {
    Socket socket = line.socket();
    try {
      // What is closed on this side refuses it.
      socket.setSendBufferSize(SENT_AHEAD);
      if (line.protocol() == Protocol.HTTP_2) return false;
      int limit = socket.getSoTimeout();
      socket.setSoTimeout(1);
      try {
        // Nobody has asked yet: whatever comes is a farewell.
        socket.getInputStream().read();
        return true;
      } catch (SocketTimeoutException silence) {
        socket.setSoTimeout(limit);
        return false;
      }
    } catch (IOException broken) {
      return true;
    }
  }

  @Override
  public Response intercept(Chain chain) throws IOException {
    Request request = chain.request();
    if (isRead(request)) return chain.proceed(request);
    if (isClosed(chain.connection())) throw new OpenLines.ClosedLine();
    Response response;
    try {
      response = chain.proceed(request);
    } catch (InterruptedIOException error) {
      // Too late an answer is never waited for again, and scripts are told that it was one.
      throw error;
    } catch (IOException error) {
      // The only kind that is never repeated.
      throw (IOException) new ProtocolException(error.getMessage()).initCause(error);
    }
    // It repeats at once, or not at all.
    boolean mayAskAgain = response.code() == 408 || response.code() == 503;
    return mayAskAgain ? response.newBuilder().header("Retry-After", "1").build() : response;
  }
}
