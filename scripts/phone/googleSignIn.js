const { withInfoPlist, withPlugins } = require("expo/config-plugins");

const ID = /^([\w-]+)\.apps\.googleusercontent\.com$/;

/** Google leads back to an iPhone's app by an address that is made from the app's id. */
module.exports = (config) => {
	const { EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID: id, EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: service } =
		process.env;
	if (!id && !service) return config;
	const [, name] = id?.match(ID) ?? [];
	if (name && service) {
		const options = { iosUrlScheme: `com.googleusercontent.apps.${name}` };
		return withPlugins(config, [["@react-native-google-signin/google-signin", options]]);
	}
	// Only an iPhone's build ends: Android needs the service's id alone.
	return withInfoPlist(config, () => {
		throw new Error(
			"Signing in with Google takes both EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID and EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID (….apps.googleusercontent.com).",
		);
	});
};
