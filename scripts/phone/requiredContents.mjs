/* What the files of the native projects have to contain, and what goes wrong without it. Each line has been necessary to
  fix a failed build or a fault on phones. */

const ANDROID_MANIFEST = "android/app/src/main/AndroidManifest.xml";
const ANDROID_SOURCES = "android/app/src/main/java/com/brisko/phone";
/**
 * The classes that an iPhone's app tells what happens. `projects.mjs` writes this list; `pod install` adds the classes
 * to the project.
 */
export const IOS_LISTENERS_FILE = "ios/listeners.json";

/** In every build, also one without any settings. */
export const requiredInEveryBuild = {
	"ios/Brisko/AppDelegate.swift": [
		["rootViewFactory.initializeReactHost", "an arrival starts no timer"],
		[
			/performActionFor[^}]+ExpoQuickActionsAppDelegate\(\)[^}]+didFinishLaunchingWithOptions/,
			"an entry of the icon's menu only opens the app",
		],
		["return super.application(app, open: url, options: options)", "a link only opens the app"],
		[/^(?!.*FirebaseApp)/s, "Firebase is started twice, which ends the app at its start"],
	],
	[IOS_LISTENERS_FILE]: [
		["TaskManagerAppDelegateSubscriber", "an arrival starts no timer"],
		["NotificationsAppDelegateSubscriber", "messages wait until somebody opens the app"],
		["BriskoAppDelegate", "a notification's button does nothing"],
		["BriskoAppDelegate", "a link only opens the app"],
	],
	"ios/Brisko/Info.plist": [
		["<string>remote-notification</string>", "messages wait until somebody opens the app"],
		[/CFBundleURLSchemes<\/key>\s*<array>\s*<string>brisko</, "a link only opens the app"],
		["<string>$(PRODUCT_MODULE_NAME).SceneDelegate</string>", "a link only opens the app"],
	],
	"ios/Brisko/SceneDelegate.swift": [
		["class SceneDelegate: ExpoAppSceneDelegate", "a link only opens the app"],
	],
	"modules/brisko/ios/BriskoAppDelegate.swift": [
		["LastLink.url = url", "a link only opens the app"],
	],
	"android/app/src/main/assets/licences.txt": [
		["SIL OPEN FONT LICENSE", "the font's licence isn't kept"],
	],
	"ios/Brisko/licences.txt": [["SIL OPEN FONT LICENSE", "the font's licence isn't kept"]],
	"ios/Brisko.xcodeproj/project.pbxproj": [
		["licences.txt in Resources", "the licences stay out of the iPhones' app"],
	],
	[ANDROID_MANIFEST]: [
		[
			/supportsRtl="false"[^>]*tools:replace="[^"]*android:allowBackup[^"]*android:supportsRtl/,
			"phones in Arabic or Hebrew mirror the app, and most pictures can't be seen",
		],
	],
	"ios/.xcode.env": [
		[
			'SOURCEMAP_FILE="$PROJECT_DIR/main.jsbundle.map"',
			"reports of crashes on iPhones have no line numbers",
		],
	],
	"ios/Podfile": [
		["$RNFirebaseDisableSPM = true", "Firebase comes twice, and `pod install` stops"],
		["$(PODS_ROOT)/Headers/Private", "Firebase's parts don't find each other"],
		["AnalyticsWithoutAdIdSupport = true", "the analytics ask for the advertising id"],
	],
};

/** In a build with a release's settings. */
export const requiredInReleases = {
	"android/gradle.properties": [
		[
			"android.enableMinifyInReleaseBuilds=false",
			"a release loses code that is only found by its name",
		],
		["proguardAndroidTxt.disallowed=false", "Gradle stops at the library that shares the screen"],
		["MaxMetaspaceSize=2048m", "a release runs out of memory"],
		["pickFirsts=org/bouncycastle/**", "Gradle stops at the second copy of a file"],
	],
	[ANDROID_MANIFEST]: [
		["com.auth0.android.provider.RedirectActivity", "Gradle stops"],
		['StripeFileProvider" tools:node="remove"', "a web page gets no photo from the camera"],
		[
			'CobrowseService" android:foregroundServiceType=""',
			"Google Play wants a film of how the phone's whole screen is shared",
		],
		[
			'MediaProjectionService" tools:node="remove"',
			"Google Play wants that film for the assistant's calls",
		],
		[
			/LocationTaskService" tools:node="remove"[\s\S]+LocationForegroundService" tools:node="remove"/,
			"Google Play refuses a service that only notices arrivals",
		],
		["@xml/nothing_leaves", "waiting writes go to the next phone as well"],
		[/configChanges="[^"]*\|navigation\|touchscreen"/, "pairing a scanner ends a sale"],
		[
			/autoVerify="true"[^>]*>\s*<action[^>]*VIEW"\/>\s*<data android:scheme="https" android:host="links.test"/,
			"the business's own links open a web page",
		],
		["androids-maps", "Androids have no map"],
		["IntercomFirebaseMessagingService", "the support's answers reach no closed app"],
	],
	[`${ANDROID_SOURCES}/MainApplication.kt`]: [
		[
			/super\.onCreate\(\)\s+if \(TapToPay\.isInTapToPayProcess\(\)\)/,
			"the app starts within the process that takes cards",
		],
		[".addInterceptor(SendOnce())", "a payment may be sent twice"],
		[
			"ConnectionPool(5, 4, TimeUnit.SECONDS)",
			"what is saved after a few seconds of rest is lost on a closed connection",
		],
		["maxRequestsPerHost = 16", "a start on a slow line gives up questions that were never sent"],
	],
	[`${ANDROID_SOURCES}/SendOnce.java`]: [["isOneShot", "Gradle stops"]],
	[`${ANDROID_SOURCES}/MainActivity.kt`]: [
		["SplashScreenManager.registerOnActivity", "the start picture isn't held"],
		[
			/if \(savedInstanceState != null \|\| isFromHistory\) \{\s+intent = [^}]+\}[^}]+super\.onCreate/,
			"an old press on the icon's menu clocks somebody in again",
		],
	],
	"ios/Podfile": [["'LocationAccuracy'", "nobody can switch location timers on"]],
	"ios/Brisko/Info.plist": [
		[
			/UIBackgroundModes<\/key>\s*<array>(?:\s*<string>(?!location)[^<]*<\/string>)+\s*<\/array>/,
			"Apple refuses an app that may follow people all the time",
		],
		["com.brisko.phone.auth0", "the sign-in page can't lead back"],
		["com.googleusercontent.apps.1-a", "Google can't lead back"],
		["iphones-maps", "iPhones have no map"],
	],
	"ios/Brisko.xcodeproj/project.pbxproj": [
		['"en.lproj/InfoPlist.strings"', "whoever lists Spanish after English is asked in Spanish"],
		['"es.lproj/InfoPlist.strings"', "iPhones ask for rights in English alone"],
		["TEAM123456", "Xcode asks for the team each time"],
	],
	"ios/Brisko/Brisko.entitlements": [
		["applinks:links.test", "the business's own links open a web page"],
	],
	"ios/Brisko/AppDelegate.swift": [
		[
			/AppsFlyerAttribution\.shared\(\)\.handleOpen[\s\S]+AppsFlyerAttribution\.shared\(\)\.continue/,
			"the business's own links open the app and do nothing",
		],
		[/^(?!.*react-native-auth0-linking)/s, "Xcode stops at a method in the wrong class"],
	],
	"ios/Brisko/GoogleService-Info.plist": [["plist", "iPhones get no messages"]],
	"android/app/build.gradle": [["com.google.gms.google-services", "Androids get no messages"]],
};
