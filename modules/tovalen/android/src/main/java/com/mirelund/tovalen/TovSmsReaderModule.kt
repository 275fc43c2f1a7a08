package com.mirelund.tovalen

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import androidx.core.content.ContextCompat
import com.google.android.gms.auth.api.phone.SmsRetriever
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val RECEIVED = "smsReceived"
private const val GAVE_UP = "Timeout Error."

/** Hands over text messages that end with this app's hash, also while the parent looks for them in another app. */
class TovSmsReaderModule : Module() {
  private var listening: Context? = null

  private val receiver = object : BroadcastReceiver() {
    override fun onReceive(context: Context, intent: Intent) {
      val text = intent.getStringExtra(SmsRetriever.EXTRA_SMS_MESSAGE)
      sendEvent(RECEIVED, mapOf("text" to (text ?: GAVE_UP)))
      // The system gives up after five minutes. The parent may ask for another code later.
      if (text == null) SmsRetriever.getClient(context).startSmsRetriever()
    }
  }

  override fun definition() = ModuleDefinition {
    Name("TovSmsReader")

    Events(RECEIVED)

    OnStartObserving { start() }
    OnStopObserving { stop() }
    OnDestroy { stop() }
  }

  private fun start() {
    val context = appContext.reactContext ?: return
    // Without the permission any app could send one.
    ContextCompat.registerReceiver(
      context,
      receiver,
      IntentFilter(SmsRetriever.SMS_RETRIEVED_ACTION),
      SmsRetriever.SEND_PERMISSION,
      null,
      ContextCompat.RECEIVER_EXPORTED
    )
    listening = context
    SmsRetriever.getClient(context).startSmsRetriever()
  }

  private fun stop() {
    listening?.unregisterReceiver(receiver)
    listening = null
  }
}
