/**
 * Opens the business's own links, as in its e-mails and text messages, in the app instead of a browser. Phones
 * first check with the links' domain that it agrees. Without the service that resolves these links, which needs the
 * app's number in the App Store on iPhones, the web page is better.
 */
module.exports = (config) => {
	const {
		EXPO_PUBLIC_LINK_DOMAIN: domain,
		EXPO_PUBLIC_APPSFLYER_DEV_KEY: key,
		EXPO_PUBLIC_APP_STORE_ID: appId,
	} = process.env;
	if (!domain || !key) return config;
	const filter = {
		action: "VIEW",
		autoVerify: true,
		data: [{ scheme: "https", host: domain }],
		category: ["BROWSABLE", "DEFAULT"],
	};
	if (appId)
		config.ios.associatedDomains = [...(config.ios.associatedDomains ?? []), `applinks:${domain}`];
	config.android.intentFilters = [...(config.android.intentFilters ?? []), filter];
	return config;
};
