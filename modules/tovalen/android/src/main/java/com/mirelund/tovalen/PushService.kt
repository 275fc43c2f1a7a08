package com.mirelund.tovalen

import com.google.firebase.messaging.RemoteMessage
import com.webengage.sdk.android.WebEngage
import expo.modules.notifications.service.ExpoFirebaseMessagingService

/** Firebase hands each message to one service only. The engagement kit draws its own; all others are for Expo. */
class PushService : ExpoFirebaseMessagingService() {
  override fun onNewToken(token: String) {
    super.onNewToken(token)
    WebEngage.get().setRegistrationID(token)
  }

  override fun onMessageReceived(remoteMessage: RemoteMessage) {
    // The chat names the same source, but brings a text to show.
    val isForKit = remoteMessage.data["source"] == "webengage" && remoteMessage.notification == null
    if (isForKit) WebEngage.get().receive(remoteMessage.data) else super.onMessageReceived(remoteMessage)
  }
}
