const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

/**
 * The library through which support looks at the app could also show it the rest of the phone, which the app never
 * allows, and so could the assistant's calls. Google Play takes no app that may do so without a film of it, and goes by
 * the services, too. The permission goes by `blockedPermissions`.
 */
module.exports = (config) =>
	withAndroidManifest(config, (built) => {
		AndroidConfig.Manifest.ensureToolsAvailable(built.modResults);
		const application = AndroidConfig.Manifest.getMainApplicationOrThrow(built.modResults);
		const name = "io.cobrowse.CobrowseService";
		const ofCalls = "com.oney.WebRTCModule.MediaProjectionService";
		application.service = [
			...(application.service ?? []).filter(
				({ $ }) => ![name, ofCalls].includes($["android:name"]),
			),
			{ $: { "android:name": ofCalls, "tools:node": "remove" } },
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
