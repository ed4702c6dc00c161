const { withPlugins } = require("expo/config-plugins");

/** The way back from the sign-in page. Android builds nothing without one, so there it may lead nowhere. */
module.exports = (config) => {
	const domain = process.env.EXPO_PUBLIC_AUTH0_DOMAIN || "sign-in.invalid";
	return withPlugins(config, [["react-native-auth0", { domain }]]);
};
