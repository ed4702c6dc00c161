const { withPlugins } = require("expo/config-plugins");

/**
 * Adds the push service's files, and the support chat's plugin, which delivers answers while the app is
 * closed. A build without these settings gets no such messages.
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
