const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

/**
 * The libraries for screen sharing with support and for the assistant's calls could also show the rest of the
 * phone. The app never allows that, but Google Play requires a video from every app that declares such a
 * service. So the services are removed here, and the permission with `blockedPermissions`.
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
