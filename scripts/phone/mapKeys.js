const { withPlugins } = require("expo/config-plugins");

/** Google's maps read their key from the native projects. A build without a key has no map. */
module.exports = (config) => {
	const key = process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY;
	const keys = { iosGoogleMapsApiKey: key, androidGoogleMapsApiKey: key };
	return key ? withPlugins(config, [["react-native-maps", keys]]) : config;
};
