import {
  AndroidConfig,
  withAndroidManifest,
  withMainActivity,
  type ConfigPlugin,
} from 'expo/config-plugins';

const START = `
    // Opened from the list of recent apps, it would follow the link that first started it once more.
    val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null
    super.onCreate(null)
    // Android 12 and 13 leave the splash screen over the app for ever when the member looks elsewhere
    // during the start. Without Expo's listener for its exit the system takes it away itself.
    if (android.os.Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()`;

const MEMBERS = `
  // Android brings back an app that it has ended as it was first started, and hands over the link or
  // the tap afterwards, while nothing listens yet. Kept, it counts as what started the app.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  // Where Android makes the activity anew, Expo tells of the old one's end only after the new one has
  // begun: no photo could be chosen any more.
  override fun onDestroy() {
    super.onDestroy()
    reactDelegate?.onHostDestroy()
  }

  // Android can stumble over a second finger on a scrolling page, which would end the app.
  override fun dispatchTouchEvent(event: android.view.MotionEvent) =
    try { super.dispatchTouchEvent(event) } catch (_: IllegalArgumentException) { false }
}
`;

const withOwnCode: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(MEMBERS))
      mod.modResults.contents = contents
        .replace(/\s*super\.onCreate\(null\)/, START)
        .replace(/}\s*$/, MEMBERS);
    return mod;
  });

/** Another text size or weight would make the activity anew, and lose what the member was at. */
const withItsPlace: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    if (!$['android:configChanges']?.includes('fontScale'))
      $['android:configChanges'] += '|fontScale|fontWeightAdjustment';
    return mod;
  });

/** Android's one activity, which holds the whole app. */
export const withActivity: ConfigPlugin<unknown> = (config) => withItsPlace(withOwnCode(config));
