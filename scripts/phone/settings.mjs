// Writes the list of build settings into `docs/phone.md` and `.env.example`:  node scripts/phone/settings.mjs
// With --check it only checks that both are up to date, and that no setting is missing.
import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { giveUp } from "../lib/processes.mjs";
import { root } from "../lib/root.mjs";

/** Each setting's name, and what doesn't work without it. */
const settings = {
	HTTP_ENDPOINT: "Everything: the address of the service, `https://…` without a `/` at its end",
	WS_ENDPOINT:
		"Live updates (`wss://…`): without them, others' changes only appear after a refresh",
	REALTIME_API_HOST:
		"Talking with the assistant: the address of the service that runs its model, `https://…` too",
	ASSISTANT_PROVIDER:
		"A question before the first talk with the assistant: the name of the other company that runs its model, if one does",
	WEB_APP:
		'"Forgot password?" and the other pages of the web application: its address, `https://…` without a `/` at its end, as for the next four',
	WEBSITE: "Privacy policy, terms and feedback",
	HELP_CENTRE: "Help",
	COMMUNITY: "The users' forum",
	APP_MARKETPLACE: "Apps and integrations",
	PRODUCT_UPDATES: "The news on the app: the page's whole address, as for the next four",
	VIDEO_TUTORIALS: "The support's videos",
	TAP_TO_PAY_PAGE: "Apple's page on Tap to Pay for businesses",
	CARD_TERMS: "The spend cards' terms: where the card processor's legal pages are",
	ATM_LOCATOR: "The map of cash machines for spend cards",
	SUPPORT_PHONE: "Calling support",
	SUPPORT_EMAIL: "Writing to support",
	AUTH0_DOMAIN: "Signing in on the identity provider's page",
	AUTH0_CLIENT_ID: "The same",
	AUTH0_AUDIENCE:
		"The same: the identifier of the service's API there, `https://…/graphql`. The API's own claims in tokens begin with `https://…/`",
	AUTH0_ENABLED: '"true" signs in on that page; otherwise the app shows its own form',
	AUTH0_TOKENS_ENABLED: '"true" keeps that page\'s tokens for the whole session',
	GOOGLE_WEB_CLIENT_ID: "Signing in with Google",
	GOOGLE_IOS_CLIENT_ID:
		"The same on iPhones, which otherwise don't offer it: the app's client id, `….apps.googleusercontent.com`",
	FIREBASE_ANDROID_FILE:
		"Push messages, analytics and remote configuration: the path of Firebase's `google-services.json`",
	FIREBASE_IOS_FILE: "The same on iPhones: the path of its `GoogleService-Info.plist`",
	CARD_PIN_KEY:
		"Choosing the PIN of a spend card: the card processor's public RSA key, SPKI in base64",
	GOOGLE_MAPS_KEY: "Maps on Android",
	GOOGLE_MAPS_IOS_KEY: "Maps on iPhones. Google restricts a key to one of the two platforms",
	SENTRY_DSN: "Reports of crashes and errors: the project's DSN at Sentry",
	DATADOG_TOKEN: "Logs, and monitoring of screens and presses: Datadog's client token",
	DATADOG_APP_ID: "The same: the id of its RUM application",
	DATADOG_ENVIRONMENT: "Separating the reports of test builds from others, at Sentry too",
	DATADOG_SITE: "Datadog elsewhere than on its site US1: `EU1`, `US3` …",
	DATADOG_RECORDING:
		'"true" records a quarter of the watched sessions, with clients\' data on the screen',
	AMPLITUDE_KEY: "The product's analytics at Amplitude",
	SARDINE_CLIENT_ID: "Nothing yet: the device-risk service's library isn't included",
	SARDINE_ENVIRONMENT: "The same",
	ACTIONCABLE_CONSOLE_REPORTER_ENABLED: '"true" logs the events of the WebSocket',
	INTERCOM_APP_ID: "Chatting with support",
	INTERCOM_ANDROID_KEY: "The same on Android",
	INTERCOM_IOS_KEY: "The same on iPhones",
	COBROWSE_KEY: "Sharing the screen with support",
	APPSFLYER_DEV_KEY: "Links that were followed before the app was installed",
	LINK_DOMAIN:
		"Opening AppsFlyer's links in the app: the domain of its OneLink, never the website's. It needs `APPSFLYER_DEV_KEY`, and on iPhones `APP_STORE_ID`",
	APP_STORE_ID:
		"Opening the app's page in the App Store, and all AppsFlyer's links on iPhones: the number that App Store Connect shows once the app is created there",
	APPLE_TEAM_ID: "Signing iPhone builds without choosing the team in Xcode each time",
	TAP_TO_PAY_ON_IPHONE:
		'"true" for taking cards with an iPhone, once Apple has granted it to the team; others can\'t sign such a build',
	APPIUM_ENABLED: '"true" for builds that a test tool controls',
	BITRISE_WORKFLOW: 'The CI workflow that made the build: "QA" and "E2E" record more metrics',
	CTA_POPUPS_ENABLED: '"true" occasionally asks users to rate the app',
	FLOW_PROFILING_ENABLED: '"true" measures whole flows',
	FLOW_PROFILING_CONSOLE_REPORTER_ENABLED: '"true" logs these measurements',
	GEOLOCATION_LOGGING: '"true" keeps a log of the location timers on the phone',
	WHY_DID_YOU_RENDER_ENABLED: '"true" tells developers about needless renders',
};

const settingRows = Object.entries(settings);

/** A table in Markdown, whose columns are as wide as their longest cell. */
function createTable() {
	const cells = [
		["`EXPO_PUBLIC_…`", "what doesn't work without it"],
		...settingRows.map(([name, loss]) => [`\`${name}\``, loss]),
	];
	const nameWidth = Math.max(...cells.map(([name]) => name.length));
	const lossWidth = Math.max(...cells.map(([, loss]) => loss.length));
	const [header, ...lines] = cells.map(
		([name, loss]) => `| ${name.padEnd(nameWidth)} | ${loss.padEnd(lossWidth)} |`,
	);
	const rule = `| ${"-".repeat(nameWidth)} | ${"-".repeat(lossWidth)} |`;
	return [header, rule, ...lines].join("\n");
}

function createExample() {
	const entries = settingRows.map(
		([name, loss]) => `\n# ${loss.replaceAll("`", "")}\nEXPO_PUBLIC_${name}=\n`,
	);
	return `# Copy it to .env, which git leaves out, and fill in what the build needs.\n${entries.join("")}`;
}

const readFile = (path) => readFileSync(join(root, path), "utf8");
const page = readFile("docs/phone.md").replace(
	/(<!-- settings -->\n).*(\n<!-- end -->)/s,
	(_, begin, end) => `${begin}${createTable()}${end}`,
);
const files = { "docs/phone.md": page, ".env.example": createExample() };

function checkFiles() {
	const usedSettings = readFile("src/platform/settings/build.ts").match(/(?<=EXPO_PUBLIC_)\w+/g);
	const missingSettings = usedSettings.filter((name) => !(name in settings));
	if (missingSettings.length)
		giveUp(`scripts/phone/settings.mjs doesn't say what ${missingSettings.join(", ")} is for.`);
	for (const [path, text] of Object.entries(files))
		if (readFile(path) !== text) giveUp(`${path} is old: node scripts/phone/settings.mjs`);
}

if (process.argv.includes("--check")) checkFiles();
else for (const [path, text] of Object.entries(files)) writeFileSync(join(root, path), text);
