package com.mirelund.tovalen

import com.google.android.play.core.appupdate.AppUpdateInfo
import com.google.android.play.core.appupdate.AppUpdateManagerFactory
import com.google.android.play.core.appupdate.AppUpdateOptions
import com.google.android.play.core.install.model.AppUpdateType
import com.google.android.play.core.install.model.InstallStatus
import com.google.android.play.core.install.model.UpdateAvailability
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class TovUpdateManagerModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("TovUpdateManager")

    Function("checkUpdate") { checkUpdate() }
  }

  /** Downloads beside the running app and installs at the next start, so that no class is cut short. */
  private fun checkUpdate() {
    val activity = appContext.currentActivity ?: return
    val manager = AppUpdateManagerFactory.create(activity)
    manager.appUpdateInfo.addOnSuccessListener { info ->
      if (info.installStatus() == InstallStatus.DOWNLOADED) {
        manager.completeUpdate()
      } else if (info.isOffered()) {
        manager.startUpdateFlow(info, activity, AppUpdateOptions.defaultOptions(AppUpdateType.FLEXIBLE))
      }
    }
  }

  private fun AppUpdateInfo.isOffered() =
    updateAvailability() == UpdateAvailability.UPDATE_AVAILABLE && isUpdateTypeAllowed(AppUpdateType.FLEXIBLE)
}
