const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

/**
 * The library through which support looks at the app could also show it the rest of the phone, which the app never
 * allows. Google Play takes no app that may do so without a film of it. The permission goes by `blockedPermissions`.
 */
module.exports = (config) =>
	withAndroidManifest(config, (built) => {
		AndroidConfig.Manifest.ensureToolsAvailable(built.modResults);
		const application = AndroidConfig.Manifest.getMainApplicationOrThrow(built.modResults);
		const name = "io.cobrowse.CobrowseService";
		application.service = [
			...(application.service ?? []).filter(({ $ }) => $["android:name"] !== name),
			{
				$: {
					"android:name": name,
					"android:foregroundServiceType": "",
					"tools:replace": "android:foregroundServiceType",
				},
			},
		];
		return built;
	});
