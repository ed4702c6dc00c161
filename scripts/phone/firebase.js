const { withPlugins, withPodfile } = require("expo/config-plugins");

/**
 * Adds Firebase as pods, as `modules/brisko` does: as Swift packages it would be included twice, and
 * `pod install` would fail. Its pods import each other's private headers, which need an extra search path.
 */
const additions = [
	[/^prepare_react_native_project!$/m, "$RNFirebaseDisableSPM = true"],
	[
		/^ {2}post_install do \|installer\|$/m,
		`    installer.pods_project.targets.select { |target| target.name.start_with?('RNFB') }.each do |target|
      target.build_configurations.each do |configuration|
        configuration.build_settings['HEADER_SEARCH_PATHS'] = '$(inherited) "$(PODS_ROOT)/Headers/Private"'
      end
    end`,
	],
];

const asPods = (config) =>
	withPodfile(config, (mod) => {
		for (const [place, addition] of additions)
			if (!mod.modResults.contents.includes(addition))
				mod.modResults.contents = mod.modResults.contents.replace(
					place,
					(line) => `${line}\n${addition}`,
				);
		return mod;
	});

/**
 * The app's analytics, without advertising ids, and on iPhones with the on-device comparison of sign-ups.
 * Firebase's own plugin can't be used: it fails without Firebase's files, and initialises Firebase a second
 * time.
 */
module.exports = (config) =>
	withPlugins(config, [
		asPods,
		[
			"@react-native-firebase/analytics",
			{ ios: { withoutAdIdSupport: true, googleAppMeasurementOnDeviceConversion: true } },
		],
	]);
