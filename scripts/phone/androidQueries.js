const { isDeepStrictEqual } = require("node:util");
const { withAndroidManifest } = require("expo/config-plugins");

/** Android tells an app of other apps only if it says beforehand which addresses it will ask for. */
module.exports = (config, { schemes }) =>
	withAndroidManifest(config, (built) => {
		const { manifest } = built.modResults;
		const intent = schemes.map((scheme) => ({
			action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
			data: [{ $: { "android:scheme": scheme } }],
		}));
		// The project may have been made before.
		const others = (manifest.queries ?? []).filter((one) => !isDeepStrictEqual(one.intent, intent));
		manifest.queries = [...others, { intent }];
		return built;
	});
