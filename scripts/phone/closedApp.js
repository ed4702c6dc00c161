const { withAppDelegate } = require("expo/config-plugins");

const METHODS = "didFinishLaunchingWithOptions: launchOptions)\n  }\n";

/** The places in the template, and what comes after each. */
const additions = [
	["internal import Expo\n", "internal import ExpoQuickActions\n"],
	[
		"    reactNativeFactory = factory\n",
		`
    // An arrival, a message or a notification's button may start the app without a scene.
    DispatchQueue.main.asyncAfter(deadline: .now() + 1) {
      guard self.window == nil else { return }
      factory.rootViewFactory.initializeReactHost(
        launchOptions: nil,
        bundleConfiguration: factory.bundleConfiguration,
        devMenuConfiguration: factory.devMenuConfiguration ?? RCTDevMenuConfiguration.default())
    }
`,
	],
	[
		METHODS,
		`
  // The library of the icon's menu only looks for the press that started the app among the launch options.
  public override func application(
    _ application: UIApplication,
    performActionFor shortcutItem: UIApplicationShortcutItem,
    completionHandler: @escaping (Bool) -> Void
  ) {
    let menu: UIApplicationDelegate = ExpoQuickActionsAppDelegate()
    let key = UIApplication.LaunchOptionsKey(rawValue: "UIApplicationLaunchOptionsShortcutItemKey")
    _ = menu.application?(application, didFinishLaunchingWithOptions: [key: shortcutItem])
    super.application(application, performActionFor: shortcutItem, completionHandler: completionHandler)
  }
`,
	],
	[
		METHODS,
		`
  public override func application(
    _ app: UIApplication,
    open url: URL,
    options: [UIApplication.OpenURLOptionsKey: Any] = [:]
  ) -> Bool {
    // The sign-in page's plugin adds such a method to another class unless it finds "RCTLinkingManager.application".
    return super.application(app, open: url, options: options)
  }

  public override func application(
    _ application: UIApplication,
    continue userActivity: NSUserActivity,
    restorationHandler: @escaping ([UIUserActivityRestoring]?) -> Void
  ) -> Bool {
    return super.application(application, continue: userActivity, restorationHandler: restorationHandler)
  }
`,
	],
];

/**
 * What starts a closed iPhone app, besides a press on its icon. Since Expo 58 the script starts with the app's scene:
 *
 * - In the background iOS needn't connect one. Then location timers, messages and waiting writes would wait until
 *   somebody opens the app. A scene that comes later goes on with the same script.
 * - The launch options are empty, and "Clock In" on the icon would only open the app.
 * - The template lacks the methods that get links, to which the plugins of the sign-in page and of the followed links
 *   add their code. So this is listed after both: what is listed last runs first.
 */
module.exports = (config) =>
	withAppDelegate(config, (built) => {
		const { modResults } = built;
		for (const [place, addition] of additions) {
			if (!modResults.contents.includes(place)) throw new Error(`AppDelegate lacks "${place}"`);
			modResults.contents = modResults.contents.replace(place, `${place}${addition}`);
		}
		return built;
	});
