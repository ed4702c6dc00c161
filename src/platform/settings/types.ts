/** What a developer can switch in an installed build, until he switches it back. */
export type SwitchName = "AUTH0_ENABLED" | "AUTH0_TOKENS_ENABLED";

/** What a build is told from outside. A setting that isn't given is an empty text. */
export interface Settings {
	/** Scheme and host of the service, without a "/" at the end. */
	HTTP_ENDPOINT: string;
	/** The same for its sockets. */
	WS_ENDPOINT: string;
	/** Scheme and host of the service that the assistant speaks through. */
	REALTIME_API_HOST: string;
	AUTH0_DOMAIN: string;
	AUTH0_CLIENT_ID: string;
	AUTH0_ENABLED: string;
	AUTH0_TOKENS_ENABLED: string;
	/** Names the service to Google, which then gives a token that the service can check. */
	GOOGLE_WEB_CLIENT_ID: string;
	/** Names the app on iPhones to Google. */
	GOOGLE_IOS_CLIENT_ID: string;
	/** Where the push service's files lay when the app was built; without one it gets no messages. */
	FIREBASE_ANDROID_FILE: string;
	FIREBASE_IOS_FILE: string;
	/** What a card's PIN is encrypted with: a public RSA key, as the base64 text of its SPKI form. */
	CARD_PIN_KEY: string;
	GOOGLE_MAPS_KEY: string;
	DATADOG_TOKEN: string;
	DATADOG_ENVIRONMENT: string;
	DATADOG_APP_ID: string;
	SENTRY_DSN: string;
	AMPLITUDE_KEY: string;
	SARDINE_CLIENT_ID: string;
	SARDINE_ENVIRONMENT: string;
	ACTIONCABLE_CONSOLE_REPORTER_ENABLED: string;
	/** The support chat's; each kind of phone has a key of its own. */
	INTERCOM_APP_ID: string;
	INTERCOM_ANDROID_KEY: string;
	INTERCOM_IOS_KEY: string;
	/** Of the account at the service that shows the screen to our support. */
	COBROWSE_KEY: string;
	/** Of the service that counts installations and keeps the links that led to them. */
	APPSFLYER_DEV_KEY: string;
	/** The number of the app's page in the App Store. */
	APP_STORE_ID: string;
	APPIUM_ENABLED: string;
	/** The name of the workflow that made the build; "E2E" and "QA" measure more. */
	BITRISE_WORKFLOW: string;
	CTA_POPUPS_ENABLED: string;
	FLOW_PROFILING_ENABLED: string;
	FLOW_PROFILING_CONSOLE_REPORTER_ENABLED: string;
	GEOLOCATION_LOGGING: string;
	WHY_DID_YOU_RENDER_ENABLED: string;
}
