package com.mirelund.tovalen

import android.app.Activity
import android.app.Application
import android.content.Context
import android.content.Intent
import android.os.Bundle
import com.webengage.sdk.android.WebEngageActivityLifeCycleCallbacks
import com.webengage.sdk.android.WebEngageConfig
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactActivityLifecycleListener
import expo.modules.core.interfaces.ReactNativeHostHandler
import java.lang.ref.WeakReference

class TovalenPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(Storage, HttpClients(), EngagementStart(), Restoring)

  override fun createReactNativeHostHandlers(context: Context): List<ReactNativeHostHandler> =
    listOf(Storage, BrokenScripts(context))

  override fun createReactActivityLifecycleListeners(activityContext: Context) = listOf(LatestIntent(), RestingPages())
}

/** The attribution service reads links off the activity's intent, which stays the first one unless it is replaced. */
class LatestIntent : ReactActivityLifecycleListener {
  private var activity = WeakReference<Activity>(null)

  override fun onCreate(activity: Activity, savedInstanceState: Bundle?) {
    this.activity = WeakReference(activity)
    // A link opens the app once: the system hands over the first intent again when it brings the app back.
    val isFromRecents = (activity.intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isFromRecents || Restoring.isRestored) {
      activity.intent = Intent(activity.intent).setData(null)
    }
  }

  override fun onNewIntent(intent: Intent): Boolean {
    activity.get()?.intent = intent
    return false
  }
}

/** Whether the activity that is being made was there before. The project's own one forgets it; Android 9 doesn't tell. */
private object Restoring : ApplicationLifecycleListener, Application.ActivityLifecycleCallbacks {
  var isRestored = false
    private set

  override fun onCreate(application: Application) {
    application.registerActivityLifecycleCallbacks(this)
  }

  override fun onActivityPreCreated(activity: Activity, savedInstanceState: Bundle?) {
    isRestored = savedInstanceState != null
  }

  override fun onActivityCreated(activity: Activity, savedInstanceState: Bundle?) = Unit
  override fun onActivityStarted(activity: Activity) = Unit
  override fun onActivityResumed(activity: Activity) = Unit
  override fun onActivityPaused(activity: Activity) = Unit
  override fun onActivityStopped(activity: Activity) = Unit
  override fun onActivitySaveInstanceState(activity: Activity, outState: Bundle) = Unit
  override fun onActivityDestroyed(activity: Activity) = Unit
}

/** The engagement service counts activities, so it must hear of the first one. */
class EngagementStart : ApplicationLifecycleListener {
  override fun onCreate(application: Application) {
    val license = application.manifestText("com.mirelund.tovalen.ENGAGEMENT_LICENSE") ?: return
    val config = WebEngageConfig.Builder().setWebEngageKey(license).setAutoGAIDTracking(false).build()
    application.registerActivityLifecycleCallbacks(WebEngageActivityLifeCycleCallbacks(application, config))
  }
}
