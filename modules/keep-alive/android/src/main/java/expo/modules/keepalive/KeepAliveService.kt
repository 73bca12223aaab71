package expo.modules.keepalive

import android.app.Notification
import android.app.NotificationChannel
import android.app.NotificationManager
import android.app.PendingIntent
import android.content.Intent
import android.content.pm.ServiceInfo
import android.graphics.Bitmap
import android.graphics.BitmapFactory
import android.os.Build
import android.os.Bundle
import android.os.Handler
import android.os.Looper
import android.text.format.DateUtils
import com.facebook.react.HeadlessJsTaskService
import com.facebook.react.bridge.Arguments
import com.facebook.react.jstasks.HeadlessJsTaskConfig
import java.net.URL
import kotlin.concurrent.thread

/** Keeps the microphone and the app's timers going during a call, and shows its notification. */
class KeepAliveService : HeadlessJsTaskService() {
  private val handler = Handler(Looper.getMainLooper())
  private val notifications by lazy { getSystemService(NotificationManager::class.java) }
  private var call: Bundle? = null

  @Volatile private var avatar: Bitmap? = null

  override fun getTaskConfig(intent: Intent?) =
    HeadlessJsTaskConfig("keepAlive", Arguments.createMap(), 0, true)

  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int {
    val button = intent?.action
    val options = intent?.extras
    if (button != null) onButton?.invoke(button)
    else if (options != null && call == null && show(options)) super.onStartCommand(intent, flags, startId)
    if (call == null) stopSelf()
    // A call doesn't outlive the process.
    return START_NOT_STICKY
  }

  override fun onDestroy() {
    handler.removeCallbacksAndMessages(null)
    notifications.cancel(NOTIFICATION)
    super.onDestroy()
  }

  /** False where the system refuses; the app tries again before it goes out of sight. */
  private fun show(options: Bundle): Boolean {
    val title = options.getString("notificationTitle")
    notifications.createNotificationChannel(
      NotificationChannel(CHANNEL, title, NotificationManager.IMPORTANCE_LOW)
    )
    runCatching {
      if (Build.VERSION.SDK_INT < Build.VERSION_CODES.R) startForeground(NOTIFICATION, build(options))
      else startForeground(NOTIFICATION, build(options), ServiceInfo.FOREGROUND_SERVICE_TYPE_MICROPHONE)
    }.onFailure { return false }
    call = options
    thread {
      avatar = runCatching {
        URL(options.getString("callerAvatar")).openStream().use { BitmapFactory.decodeStream(it) }
      }.getOrNull()
    }
    tick(options)
    return true
  }

  private fun tick(options: Bundle) {
    notifications.notify(NOTIFICATION, build(options))
    handler.postDelayed({ tick(options) }, 1000)
  }

  private fun build(options: Bundle): Notification {
    val seconds = (System.currentTimeMillis() - options.getLong("callStartTime")) / 1000
    val duration = DateUtils.formatElapsedTime(seconds)
    val app = packageManager.getLaunchIntentForPackage(packageName)
    return Notification.Builder(this, CHANNEL)
      .setSmallIcon(android.R.drawable.sym_action_call)
      .setLargeIcon(avatar)
      .setSubText(options.getString("notificationTitle"))
      .setContentTitle(options.getString("callerName"))
      .setContentText(options.getString("notificationContent")?.replace("%s", duration))
      .setContentIntent(PendingIntent.getActivity(this, 0, app, PendingIntent.FLAG_IMMUTABLE))
      .setCategory(Notification.CATEGORY_CALL)
      .setOngoing(true)
      .setOnlyAlertOnce(true)
      .addAction(button("toggle_speaker", options.getString("speakerText")))
      .addAction(button("end_call", options.getString("endCallText")))
      .build()
  }

  private fun button(event: String, label: String?): Notification.Action {
    val intent = Intent(this, KeepAliveService::class.java).setAction(event)
    val pressed = PendingIntent.getService(this, 0, intent, PendingIntent.FLAG_IMMUTABLE)
    return Notification.Action.Builder(null, label, pressed).build()
  }

  companion object {
    private const val CHANNEL = "ongoing_call"
    private const val NOTIFICATION = 4101

    var onButton: ((String) -> Unit)? = null
  }
}
