const { withPlugins } = require("expo/config-plugins");

/** Google's maps read their key from the phone's own projects. A build without one goes without the map. */
module.exports = (config) => {
	const key = process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY;
	const keys = { iosGoogleMapsApiKey: key, androidGoogleMapsApiKey: key };
	return key ? withPlugins(config, [["react-native-maps", keys]]) : config;
};
