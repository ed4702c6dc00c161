const { isDeepStrictEqual } = require("node:util");
const { AndroidConfig, withAndroidManifest, withPlugins } = require("expo/config-plugins");

/** The way back from the sign-in page. Android builds nothing without one, so there it may lead nowhere. */
module.exports = (config) => {
	const domain = process.env.EXPO_PUBLIC_AUTH0_DOMAIN || "sign-in.invalid";
	return withPlugins(config, [withoutDoubles, ["react-native-auth0", { domain }]]);
};

/** The library adds its address once more whenever the project is made anew. */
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
