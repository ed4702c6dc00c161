const { withPlugins, withPodfile } = require("expo/config-plugins");

/**
 * Firebase comes as pods, like that of the messages: as Swift packages it would come twice, and stop `pod install`. Its
 * parts read each other's inner headers, which lie where only whole frameworks look.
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
 * The app's analytics, without advertising ids, and with what compares a sign-up on the iPhone itself. Firebase's own
 * plugin is of no use: it fails without Firebase's files, and starts a second time what the messages have started.
 */
module.exports = (config) =>
	withPlugins(config, [
		asPods,
		[
			"@react-native-firebase/analytics",
			{ ios: { withoutAdIdSupport: true, googleAppMeasurementOnDeviceConversion: true } },
		],
	]);
