import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * OkHttp silently repeats a POST whose answer was lost, which would place an order twice. It never
 * repeats a one-shot body, and still tries a host's other addresses before anything is sent.
 */
object SendOnce : Interceptor {
  fun install(context: Context) =
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder(context).addInterceptor(SendOnce).build()
    }

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body
    if (request.method != "POST" || body == null) return chain.proceed(request)

    val oneShot =
      object : RequestBody() {
        override fun contentType() = body.contentType()
        override fun contentLength() = body.contentLength()
        override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
        override fun isOneShot() = true
      }
    return chain.proceed(request.newBuilder().post(oneShot).build())
  }
}
