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
import java.lang.ref.WeakReference

class TovalenPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context) = listOf(EngagementStart())

  override fun createReactActivityLifecycleListeners(activityContext: Context) = listOf(LatestIntent())
}

/** The attribution service reads links off the activity's intent, which stays the first one unless it is replaced. */
class LatestIntent : ReactActivityLifecycleListener {
  private var activity = WeakReference<Activity>(null)

  override fun onCreate(activity: Activity, savedInstanceState: Bundle?) {
    this.activity = WeakReference(activity)
  }

  override fun onNewIntent(intent: Intent): Boolean {
    activity.get()?.intent = intent
    return false
  }
}

/** The engagement service counts activities, so it must hear of the first one. */
class EngagementStart : ApplicationLifecycleListener {
  override fun onCreate(application: Application) {
    val license = application.manifestText("com.mirelund.tovalen.ENGAGEMENT_LICENSE") ?: return
    val config = WebEngageConfig.Builder().setWebEngageKey(license).build()
    application.registerActivityLifecycleCallbacks(WebEngageActivityLifeCycleCallbacks(application, config))
  }
}
