/**
 * Opens the business's own links, as in its e-mails and text messages, in the app instead of a browser. Phones
 * first check with the links' domain that it agrees. Without the service that resolves these links, the web
 * page is better.
 */
module.exports = (config) => {
	const { EXPO_PUBLIC_LINK_DOMAIN: domain, EXPO_PUBLIC_APPSFLYER_DEV_KEY: key } = process.env;
	if (!domain || !key) return config;
	const filter = {
		action: "VIEW",
		autoVerify: true,
		data: [{ scheme: "https", host: domain }],
		category: ["BROWSABLE", "DEFAULT"],
	};
	config.ios.associatedDomains = [...(config.ios.associatedDomains ?? []), `applinks:${domain}`];
	config.android.intentFilters = [...(config.android.intentFilters ?? []), filter];
	return config;
};
