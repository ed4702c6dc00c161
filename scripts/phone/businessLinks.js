/**
 * The business's own links, as its e-mails and texts hold them, open the app instead of a web page. Each phone asks
 * their domain first whether it agrees. Without the service that says where they lead, the page is better.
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
