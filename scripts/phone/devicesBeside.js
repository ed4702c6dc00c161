const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

const changes = ["navigation", "touchscreen"];

/**
 * A scanner that is paired is a keyboard with arrows, and a dock has no touchscreen. Unless the app says that it
 * bears such a change Android ends its window: a sale is gone, and the card that its reader waits for.
 */
module.exports = (config) =>
	withAndroidManifest(config, (built) => {
		const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(built.modResults);
		const borne = $["android:configChanges"]?.split("|") ?? [];
		$["android:configChanges"] = [...new Set([...borne, ...changes])].join("|");
		return built;
	});
