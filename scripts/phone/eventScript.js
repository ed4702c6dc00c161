const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");
const withAndroidSource = require("./androidSource");

const source = (name) => `package ${name}

import android.content.Context
import com.facebook.react.ReactApplication
import com.facebook.react.ReactHost
import com.facebook.react.common.LifecycleState
import expo.modules.adapters.react.apploader.RNHeadlessAppLoader
import expo.modules.apploader.HeadlessAppLoader
import expo.modules.core.interfaces.Consumer
import expo.modules.core.interfaces.DoNotStrip

/** Starts the script for an event while the app has no window. */
@DoNotStrip
class EventScript @DoNotStrip constructor() : HeadlessAppLoader {
  private val loader = RNHeadlessAppLoader()
  private var host: ReactHost? = null

  override fun loadApp(
    context: Context,
    params: HeadlessAppLoader.Params?,
    alreadyRunning: Runnable?,
    callback: Consumer<Boolean>?
  ) {
    host = (context.applicationContext as ReactApplication).reactHost
    loader.loadApp(context, params, alreadyRunning, callback)
  }

  override fun isRunning(appScopeKey: String?): Boolean = loader.isRunning(appScopeKey)

  /** Whether the script has ended. A window that was opened meanwhile goes on using it. */
  override fun invalidateApp(appScopeKey: String?): Boolean {
    val hasWindow = host?.lifecycleState != LifecycleState.BEFORE_CREATE
    return loader.invalidateApp(appScopeKey) && !hasWindow
  }
}
`;

/**
 * If the user opens the app while its script handles an event in the background, mostly from a timer's
 * notification, the window takes over that script. The library of the background tasks would consider the
 * script ended all the same. From then on no geofence, message or notification button would reach the script
 * until the phone ends the app. `EventScript` corrects that.
 */
module.exports = (config) => {
	const script = `${config.android.package}.EventScript`;
	const withSource = withAndroidSource(config, "EventScript.kt", source);
	return withAndroidManifest(withSource, (built) => {
		const { Manifest } = AndroidConfig;
		Manifest.ensureToolsAvailable(built.modResults);
		const application = Manifest.getMainApplicationOrThrow(built.modResults);
		const loader = "org.unimodules.core.AppLoader#react-native-headless";
		Manifest.addMetaDataItemToMainApplication(application, loader, script);
		const entry = application["meta-data"].find(({ $ }) => $["android:name"] === loader);
		entry.$["tools:replace"] = "android:value";
		return built;
	});
};
