const { isDeepStrictEqual } = require("node:util");
const { AndroidConfig, withAndroidManifest, withPlugins } = require("expo/config-plugins");

/**
 * The URL scheme that leads from the sign-in page back to the app. An Android build fails without one, so
 * there is a placeholder.
 */
module.exports = (config) => {
	const domain = process.env.EXPO_PUBLIC_AUTH0_DOMAIN || "sign-in.invalid";
	return withPlugins(config, [withoutDoubles, ["react-native-auth0", { domain }]]);
};

/** Removes duplicates: the library adds its URL again each time the project is generated. */
const withoutDoubles = (config) =>
	withAndroidManifest(config, (built) => {
		const { activity = [] } = AndroidConfig.Manifest.getMainApplicationOrThrow(built.modResults);
		const filters = activity.flatMap((one) => one["intent-filter"] ?? []);
		for (const filter of filters.filter(({ data }) => data))
			filter.data = filter.data.filter(
				(one, index, all) => all.findIndex((other) => isDeepStrictEqual(one, other)) === index,
			);
		return built;
	});
