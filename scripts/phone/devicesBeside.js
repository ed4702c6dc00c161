const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

const deviceChanges = ["navigation", "touchscreen"];

/**
 * Declares that the app handles a change of keyboard or touchscreen. A paired scanner counts as a keyboard
 * with arrow keys, and a dock has no touchscreen. Otherwise Android recreates the app's window: an unfinished
 * sale is lost, and so is the payment for which the reader waits.
 */
module.exports = (config) =>
	withAndroidManifest(config, (built) => {
		const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(built.modResults);
		const handledChanges = $["android:configChanges"]?.split("|") ?? [];
		$["android:configChanges"] = [...new Set([...handledChanges, ...deviceChanges])].join("|");
		return built;
	});
