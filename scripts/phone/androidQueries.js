const { withAndroidManifest } = require("expo/config-plugins");

/** Android only tells an app about other apps whose URL schemes its manifest lists. */
module.exports = (config, { schemes }) =>
	withAndroidManifest(config, (built) => {
		const { manifest } = built.modResults;
		const intent = schemes.map((scheme) => ({
			action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
			data: [{ $: { "android:scheme": scheme } }],
		}));
		manifest.queries = [...(manifest.queries ?? []), { intent }];
		return built;
	});
