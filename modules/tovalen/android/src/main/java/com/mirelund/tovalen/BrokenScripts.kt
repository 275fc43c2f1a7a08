package com.mirelund.tovalen

import android.content.Context
import android.os.Handler
import android.os.Looper
import android.os.SystemClock
import com.facebook.react.ReactHost
import expo.modules.core.interfaces.ReactNativeHostHandler
import io.sentry.Sentry

/** A script that breaks this early may be a bad update, which expo-updates takes back. */
private const val EARLY = 30_000L

/** It looks for a better one for 5 seconds before. */
private const val REPAIR = 7_000L

/** What the crash reporter has in hand is stored by then, or lost. */
private const val REPORT = 3_000L

/** Expo leaves an error that has ended the scripts to its packages. None of them ends the app: its screen stays empty. */
internal class BrokenScripts(context: Context) : ReactNativeHostHandler {
  private val hasUpdates = context.manifestText("expo.modules.updates.EXPO_UPDATE_URL") != null
  private val start = SystemClock.elapsedRealtime()
  private var host: ReactHost? = null

  override fun onDidCreateReactHost(context: Context, reactNativeHost: ReactHost) {
    host = reactNativeHost
  }

  override fun onReactInstanceException(useDeveloperSupport: Boolean, exception: Exception) {
    // Who develops is shown the error.
    if (useDeveloperSupport) return
    val broken = host?.currentReactContext
    val mayBeRepaired = hasUpdates && SystemClock.elapsedRealtime() - start < EARLY
    Handler(Looper.getMainLooper()).postDelayed({
      val running = host?.currentReactContext
      if (running == null || running === broken) {
        Sentry.flush(REPORT)
        throw exception
      }
    }, if (mayBeRepaired) REPAIR else 0)
  }
}
