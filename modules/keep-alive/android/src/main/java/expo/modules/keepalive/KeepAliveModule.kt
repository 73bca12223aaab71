package expo.modules.keepalive

import android.content.Intent
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Starts and stops the service of a call, and tells the app what happens to it. */
class KeepAliveModule : Module() {
  private val service: Intent
    get() = Intent(context, KeepAliveService::class.java)

  private val context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("HeadlessJsManager")
    Events("buttonPressedNotification", "onPauseApp", "onDestroyApp")

    OnCreate {
      KeepAliveService.onButton = { sendEvent("buttonPressedNotification", mapOf("event" to it)) }
    }
    OnDestroy { KeepAliveService.onButton = null }
    OnActivityEntersBackground { sendEvent("onPauseApp", emptyMap<String, Any?>()) }
    OnActivityDestroys { sendEvent("onDestroyApp", emptyMap<String, Any?>()) }

    AsyncFunction("startKeepAliveTask") { options: Map<String, Any?> ->
      val intent = service
      for ((name, value) in options) {
        when (value) {
          is Number -> intent.putExtra(name, value.toLong())
          is String -> intent.putExtra(name, value)
        }
      }
      // The app is in sight. Unlike startForegroundService, this may be stopped at any moment.
      context.startService(intent) != null
    }

    AsyncFunction("stopKeepAliveTask") { context.stopService(service) }
  }
}
