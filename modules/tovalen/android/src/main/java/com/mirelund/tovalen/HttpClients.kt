package com.mirelund.tovalen

import android.app.Application
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import java.io.File
import java.util.concurrent.TimeUnit
import kotlin.concurrent.thread

/**
 * After so many seconds without a sign of life a line is given up: else all later requests would wait in it. The sign waits
 * behind whatever is on its way, so less would cut off photos that a slow line brings.
 */
private const val SILENCE = 15L

/** So many seconds each of a host's addresses is given: one may be dead, and the next one is tried. */
private const val CONNECTING = 10L

/** The HTTP clients of all scripts, those beneath `fetch` too: React Native's own, but for what they repeat and keep. */
class HttpClients : ApplicationLifecycleListener {
  override fun onCreate(application: Application) {
    // Earlier versions kept answers there, a chat's history among them.
    thread { File(application.cacheDir, "http-cache").deleteRecursively() }
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .connectTimeout(CONNECTING, TimeUnit.SECONDS)
        .pingInterval(SILENCE, TimeUnit.SECONDS)
        .addInterceptor(OpenLines())
        .addNetworkInterceptor(WritesOnce())
        .build()
    }
  }
}
