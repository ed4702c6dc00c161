const { withPlugins } = require("expo/config-plugins");

/**
 * Where the push service's files lie, and what brings the support's answers to a closed app. A build without
 * them goes without the messages.
 */
module.exports = (config) => {
	const {
		EXPO_PUBLIC_FIREBASE_ANDROID_FILE: androidFile,
		EXPO_PUBLIC_FIREBASE_IOS_FILE: iosFile,
		EXPO_PUBLIC_INTERCOM_APP_ID: appId,
		EXPO_PUBLIC_INTERCOM_ANDROID_KEY: androidApiKey,
		EXPO_PUBLIC_INTERCOM_IOS_KEY: iosApiKey,
	} = process.env;
	if (androidFile) config.android.googleServicesFile = androidFile;
	if (iosFile) config.ios.googleServicesFile = iosFile;
	const chat = ["@intercom/intercom-react-native", { appId, androidApiKey, iosApiKey }];
	return appId && androidApiKey && iosApiKey ? withPlugins(config, [chat]) : config;
};
