const { withAndroidManifest } = require("expo/config-plugins");

/**
 * The card reader's library does without the precise location since Android 12, and its limit would hold for the
 * whole app: no timer could start where a crew works.
 */
module.exports = (config) =>
	withAndroidManifest(config, (built) => {
		const { manifest } = built.modResults;
		const precise = manifest["uses-permission"]?.find(
			({ $ }) => $["android:name"] === "android.permission.ACCESS_FINE_LOCATION",
		);
		if (!precise) throw new Error("The app doesn't ask for the precise location");
		precise.$["tools:remove"] = "android:maxSdkVersion";
		return built;
	});
