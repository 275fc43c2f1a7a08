package com.mirelund.tovalen

import android.content.Context
import android.content.pm.PackageManager

/** A text that the build wrote into the app's manifest. */
internal fun Context.manifestText(name: String): String? =
  packageManager.getApplicationInfo(packageName, PackageManager.GET_META_DATA).metaData?.getString(name)
