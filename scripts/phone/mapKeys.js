const { withPlugins } = require("expo/config-plugins");

/** Google's maps read their key from the native projects. A phone without a key has no map. */
module.exports = (config) => {
	const { EXPO_PUBLIC_GOOGLE_MAPS_KEY: android, EXPO_PUBLIC_GOOGLE_MAPS_IOS_KEY: ios } =
		process.env;
	const keys = {
		...(ios && { iosGoogleMapsApiKey: ios }),
		...(android && { androidGoogleMapsApiKey: android }),
	};
	return ios || android ? withPlugins(config, [["react-native-maps", keys]]) : config;
};
