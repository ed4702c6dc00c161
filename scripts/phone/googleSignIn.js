const { withInfoPlist, withPlugins } = require("expo/config-plugins");

const ID = /^([\w-]+)\.apps\.googleusercontent\.com$/;

/** On iPhones Google returns to the app by a URL scheme made from the app's client id. */
module.exports = (config) => {
	const { EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: id, EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: service } =
		process.env;
	if (!id && !service) return config;
	const [, name] = id?.match(ID) ?? [];
	if (name && service) {
		const options = { iosUrlScheme: `com.googleusercontent.apps.${name}` };
		return withPlugins(config, [["@react-native-google-signin/google-signin", options]]);
	}
	// Only iPhone builds fail: Android only needs the service's id.
	return withInfoPlist(config, () => {
		throw new Error(
			"Signing in with Google takes both EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID and EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID (….apps.googleusercontent.com).",
		);
	});
};
