const { withDangerousMod } = require("expo/config-plugins");

/** Without them "Forgot password?", the privacy policy, help and support lead nowhere, and stores refuse the app. */
const pages = [
	"WEB_APP",
	"WEBSITE",
	"HELP_CENTRE",
	"COMMUNITY",
	"APP_MARKETPLACE",
	"PRODUCT_UPDATES",
	"VIDEO_TUTORIALS",
	"TAP_TO_PAY_PAGE",
	"CARD_TERMS",
	"ATM_LOCATOR",
	"SUPPORT_PHONE",
	"SUPPORT_EMAIL",
];

/** Names the missing addresses in a build for a real service. */
module.exports = (config) => {
	const { EXPO_PUBLIC_HTTP_ENDPOINT: service = "", EXPO_PUBLIC_AUTH0_ENABLED: hasSignInPage } =
		process.env;
	const requiredNames = hasSignInPage === "true" ? [...pages, "AUTH0_AUDIENCE"] : pages;
	const missing = requiredNames
		.map((name) => `EXPO_PUBLIC_${name}`)
		.filter((name) => !process.env[name]);
	if (!service.startsWith("https://") || !missing.length) return config;
	return ["android", "ios"].reduce(
		(built, platform) =>
			withDangerousMod(built, [
				platform,
				(project) => {
					console.warn(`Not ready for ${platform}'s store. Missing: ${missing.join(", ")}`);
					return project;
				},
			]),
		config,
	);
};
