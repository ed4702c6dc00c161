const { withInfoPlist, withPlugins } = require("expo/config-plugins");

const CLIENT_ID = /^([\w-]+)\.apps\.googleusercontent\.com$/;

/**
 * On iPhones Google returns to the app by a URL scheme made from the app's client id. Android needs nothing here, and
 * without that id iPhones don't offer Google.
 */
module.exports = (config) => {
	const {
		EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: clientId,
		EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: webClientId,
	} = process.env;
	if (!clientId) return config;
	const [, name] = clientId.match(CLIENT_ID) ?? [];
	if (name && webClientId) {
		const options = { iosUrlScheme: `com.googleusercontent.apps.${name}` };
		return withPlugins(config, [["@react-native-google-signin/google-signin", options]]);
	}
	// Only iPhone builds fail.
	return withInfoPlist(config, () => {
		throw new Error(
			"EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID has to be ….apps.googleusercontent.com, and needs EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID too.",
		);
	});
};
