const { withMainApplication } = require('expo/config-plugins');
const replaceIn = require('./replace-in.cjs');

const LAST_IMPORT = 'import expo.modules.ExpoReactHostFactory\n';
const START = '    super.onCreate()\n';

const IMPORTS = `
import com.facebook.react.modules.network.OkHttpClientProvider
import java.net.SocketTimeoutException
import java.util.concurrent.TimeUnit
import okhttp3.Dispatcher
import okhttp3.OkHttpClient
import okhttp3.RequestBody
import okhttp3.internal.http2.ErrorCode
import okhttp3.internal.http2.StreamResetException
import okio.BufferedSink
`;

const CLIENT = `
/** The server's status for a request on a connection that the client has opened for another server. */
private const val HTTP_MISDIRECTED_REQUEST = 421

/** Creates a client without a disk cache, because the cache could return old responses for days. */
private fun createHttpClient(): OkHttpClient =
  // Keep this builder, because images and streams crash without the cookie store that it adds.
  OkHttpClientProvider.createClientBuilder()
    .addInterceptor { chain ->
      val request = chain.request()
      val body = request.body
      // Only POST requests move money.
      if (request.method != "POST" || body == null) return@addInterceptor chain.proceed(request)
      val singleBody = SingleSendBody(body)
      val single = request.newBuilder().post(singleBody).build()
      // Repeat the request only if the server says that it hasn't processed it.
      val response = try {
        chain.proceed(single)
      } catch (error: StreamResetException) {
        if (error.errorCode != ErrorCode.REFUSED_STREAM) throw error
        return@addInterceptor chain.proceed(single)
      } catch (error: SocketTimeoutException) {
        if (singleBody.isStarted) throw error
        // The phone found no connection in time, so it has sent nothing. Try once more, because the signal may be back.
        return@addInterceptor chain.proceed(single)
      }
      if (response.code != HTTP_MISDIRECTED_REQUEST) return@addInterceptor response
      response.close()
      chain.proceed(request)
    }
    // Try the server's next address if one doesn't respond, for example because the network's IPv6 leads nowhere.
    // React Native sets no limit. Phones repeat a lost attempt after 1 and 3 seconds, so allow more.
    .connectTimeout(4, TimeUnit.SECONDS)
    // Without pings, new requests may use a dead HTTP/2 connection for minutes.
    .pingInterval(20, TimeUnit.SECONDS)
    // Allow more than the usual five requests per server, so that a bet doesn't wait until others have ended.
    .dispatcher(Dispatcher().apply { maxRequestsPerHost = 20 })
    .build()

/** Content that the client sends only once. Otherwise, it would repeat a bet by itself if the connection breaks. */
private class SingleSendBody(private val body: RequestBody) : RequestBody() {
  /** True as soon as the server may have received a part of the content. */
  @Volatile var isStarted = false
    private set

  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) {
    isStarted = true
    body.writeTo(sink)
  }

  override fun isOneShot() = true
}
`;

/**
 * Replaces the HTTP client of the Android app, because the default client could place a bet twice: it repeats requests
 * by itself if the connection breaks before the response arrives.
 */
module.exports = (config) =>
  withMainApplication(config, (project) => {
    replaceIn(project, LAST_IMPORT, LAST_IMPORT + IMPORTS);
    replaceIn(
      project,
      START,
      `${START}    OkHttpClientProvider.setOkHttpClientFactory { createHttpClient() }\n`,
    );
    project.modResults.contents += CLIENT;
    return project;
  });
