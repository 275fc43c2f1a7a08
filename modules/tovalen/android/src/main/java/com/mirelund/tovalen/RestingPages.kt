package com.mirelund.tovalen

import android.app.Activity
import android.view.View
import android.view.ViewGroup
import android.webkit.WebView
import expo.modules.core.interfaces.ReactActivityLifecycleListener

/** Embedded pages rest while the app does: a film would go on with the phone locked. */
internal class RestingPages : ReactActivityLifecycleListener {
  /** Its screen may have left the window by the time that a page may go on. */
  private var resting = emptyList<WebView>()

  override fun onPause(activity: Activity) {
    resting = pagesIn(activity.window.decorView)
    resting.forEach { it.onPause() }
  }

  override fun onResume(activity: Activity) {
    resting.forEach { it.onResume() }
    resting = emptyList()
  }

  private fun pagesIn(view: View): List<WebView> =
    when (view) {
      is WebView -> listOf(view)
      is ViewGroup -> (0 until view.childCount).flatMap { pagesIn(view.getChildAt(it)) }
      else -> emptyList()
    }
}
