const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

/**
 * Services of libraries that the app never starts: those that could show the rest of the phone during screen sharing
 * and calls, and those that follow the phone's location. Google Play requires a video from every app that declares
 * such a service, and doesn't accept the location's for noticing arrivals. The permissions are in
 * `blockedPermissions`.
 */
module.exports = (config) =>
	withAndroidManifest(config, (built) => {
		AndroidConfig.Manifest.ensureToolsAvailable(built.modResults);
		const application = AndroidConfig.Manifest.getMainApplicationOrThrow(built.modResults);
		const screenSharingService = "io.cobrowse.CobrowseService";
		const unusedServices = [
			"com.oney.WebRTCModule.MediaProjectionService",
			"expo.modules.location.services.LocationTaskService",
			"expo.modules.location.next.locationForegroundService.LocationForegroundService",
		];
		application.service = [
			...(application.service ?? []).filter(
				({ $ }) => ![screenSharingService, ...unusedServices].includes($["android:name"]),
			),
			...unusedServices.map((name) => ({ $: { "android:name": name, "tools:node": "remove" } })),
			{
				$: {
					"android:name": screenSharingService,
					"android:foregroundServiceType": "",
					"tools:replace": "android:foregroundServiceType",
				},
			},
		];
		return built;
	});
