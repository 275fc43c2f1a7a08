package com.mirelund.tovalen

import android.app.Application
import android.content.Context
import android.content.ContextWrapper
import android.database.sqlite.SQLiteDatabaseLockedException
import android.database.sqlite.SQLiteException
import android.database.sqlite.SQLiteFullException
import com.facebook.react.ReactHost
import com.reactnativecommunity.asyncstorage.ReactDatabaseSupplier
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.ReactNativeHostHandler

/** With less than this left on the phone, a storage that can't be opened isn't broken. */
private const val ROOM = 5_000_000L

/** The scripts' storage deletes itself when it can't be opened at once, unless it was made with a context that won't. */
internal object Storage : ApplicationLifecycleListener, ReactNativeHostHandler {
  override fun onCreate(application: Application) {
    ReactDatabaseSupplier.getInstance(StorageContext(application))
  }

  /** Scripts that end close it, also under a write, which then locks out the next ones. Held once more, it stays open. */
  override fun onDidCreateReactHost(context: Context, reactNativeHost: ReactHost) =
    reactNativeHost.addBeforeDestroyListener {
      try {
        ReactDatabaseSupplier.getInstance(context).get().acquireReference()
      } catch (_: SQLiteException) {
        // It wasn't open.
      }
    }
}

private class StorageContext(context: Context) : ContextWrapper(context) {
  override fun getApplicationContext() = this

  /** Called before the second try to open it. */
  override fun deleteDatabase(name: String): Boolean {
    val failure = failureOf(name)
    if (failure == null || failure is SQLiteDatabaseLockedException) return false
    if (failure is SQLiteFullException || filesDir.usableSpace < ROOM) {
      cacheDir.listFiles()?.forEach { it.deleteRecursively() }
      return false
    }
    return super.deleteDatabase(name)
  }

  private fun failureOf(name: String): SQLiteException? =
    try {
      openOrCreateDatabase(name, MODE_PRIVATE, null).close()
      null
    } catch (error: SQLiteException) {
      error
    }
}
