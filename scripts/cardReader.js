const { withAndroidManifest, withGradleProperties } = require("expo/config-plugins");

/** What the card reader's library needs of Android, and what it must not take from the rest of the app. */
module.exports = (config) => withPreciseLocation(withMinimum(config));

/** It runs on Android 8 and later, and no app for older phones can be built with it. */
const withMinimum = (config) =>
	withGradleProperties(config, (built) => {
		const key = "android.minSdkVersion";
		built.modResults = [
			...built.modResults.filter((one) => one.key !== key),
			{ type: "property", key, value: "26" },
		];
		return built;
	});

/**
 * It does without the precise location since Android 12, and its limit would hold for the whole app: no timer
 * could start where a crew works.
 */
const withPreciseLocation = (config) =>
	withAndroidManifest(config, (built) => {
		const precise = built.modResults.manifest["uses-permission"]?.find(
			({ $ }) => $["android:name"] === "android.permission.ACCESS_FINE_LOCATION",
		);
		if (!precise) throw new Error("The app doesn't ask for the precise location");
		precise.$["tools:remove"] = "android:maxSdkVersion";
		return built;
	});
