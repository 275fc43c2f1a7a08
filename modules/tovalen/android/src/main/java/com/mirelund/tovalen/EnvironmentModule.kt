package com.mirelund.tovalen

import android.content.Context
import android.content.pm.PackageInfo
import android.os.Build
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class EnvironmentModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private val installed: PackageInfo
    get() = context.packageManager.getPackageInfo(context.packageName, 0)

  override fun definition() = ModuleDefinition {
    Name("Environment")

    Constant("BUILD_TYPE") { context.manifestText("com.mirelund.tovalen.BUILD_TYPE") ?: "DEBUG" }
    Constant("SIGN_IN_KITS") { context.manifestText("com.mirelund.tovalen.SIGN_IN_KITS") ?: "" }
    Constant("APP_ID") { context.packageName }
    Constant("APP_VERSION") { installed.versionName ?: "" }
    Constant("APP_VERSION_NUMBER") { versionNumber() }
  }

  @Suppress("DEPRECATION")
  private fun versionNumber(): Int =
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.P) installed.longVersionCode.toInt() else installed.versionCode
}
