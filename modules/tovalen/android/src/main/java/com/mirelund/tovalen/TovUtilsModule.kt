package com.mirelund.tovalen

import com.google.android.gms.common.ConnectionResult
import com.google.android.gms.common.GoogleApiAvailability
import com.google.firebase.messaging.FirebaseMessaging
import com.webengage.sdk.android.WebEngage
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val NO_TOKEN = "ERR_NO_DEVICE_TOKEN"

class TovUtilsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("TovUtils")

    AsyncFunction("getDeviceToken") { promise: Promise -> getDeviceToken(promise) }

    AsyncFunction<Boolean>("isGooglePlayServicesAvailable") {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      GoogleApiAvailability.getInstance().isGooglePlayServicesAvailable(context) == ConnectionResult.SUCCESS
    }
  }

  private fun getDeviceToken(promise: Promise) {
    val messaging = try {
      FirebaseMessaging.getInstance()
    } catch (e: IllegalStateException) {
      promise.reject(NO_TOKEN, "This build has no Firebase settings", e)
      return
    }
    messaging.token.addOnCompleteListener { task ->
      if (task.isSuccessful) {
        // Firebase tells of a token only when it is new.
        WebEngage.get().setRegistrationID(task.result)
        promise.resolve(task.result)
      } else {
        promise.reject(NO_TOKEN, task.exception?.message, task.exception)
      }
    }
  }
}
