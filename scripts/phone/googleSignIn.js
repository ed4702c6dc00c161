const { withInfoPlist, withPlugins } = require("expo/config-plugins");

const ID = /^([\w-]+)\.apps\.googleusercontent\.com$/;

/**
 * On iPhones Google returns to the app by a URL scheme made from the app's client id. Android needs nothing here, and
 * without that id iPhones don't offer Google.
 */
module.exports = (config) => {
	const { EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: id, EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: service } =
		process.env;
	if (!id) return config;
	const [, name] = id.match(ID) ?? [];
	if (name && service) {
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
