const { withPlugins } = require("expo/config-plugins");

/**
 * The URL scheme that leads from the sign-in page back to the app. An Android build fails without one, so
 * there is a placeholder.
 */
module.exports = (config) => {
	const domain = process.env.EXPO_PUBLIC_AUTH0_DOMAIN || "sign-in.invalid";
	return withPlugins(config, [["react-native-auth0", { domain }]]);
};
