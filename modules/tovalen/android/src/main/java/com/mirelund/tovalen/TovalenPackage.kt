package com.mirelund.tovalen

import android.app.Application
import android.content.Context
import com.webengage.sdk.android.WebEngageActivityLifeCycleCallbacks
import com.webengage.sdk.android.WebEngageConfig
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package

class TovalenPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context) = listOf(EngagementStart())
}

/** The engagement service counts activities, so it must hear of the first one. */
class EngagementStart : ApplicationLifecycleListener {
  override fun onCreate(application: Application) {
    val license = application.manifestText("com.mirelund.tovalen.ENGAGEMENT_LICENSE") ?: return
    val config = WebEngageConfig.Builder().setWebEngageKey(license).build()
    application.registerActivityLifecycleCallbacks(WebEngageActivityLifeCycleCallbacks(application, config))
  }
}
