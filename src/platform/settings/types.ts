/** Settings that a developer can change in an installed build. */
export type SwitchName = "AUTH0_ENABLED" | "AUTH0_TOKENS_ENABLED";

/** Settings given when the app is built. A missing one is an empty string. */
export interface Settings {
	/** Scheme and host of the service, without a "/" at the end. */
	HTTP_ENDPOINT: string;
	/** The same for its WebSockets. */
	WS_ENDPOINT: string;
	/** Scheme and host of the service that the assistant speaks through. */
	REALTIME_API_HOST: string;
	/** Pages outside the app, and the support's phone number and address. */
	WEB_APP: string;
	WEBSITE: string;
	HELP_CENTRE: string;
	COMMUNITY: string;
	APP_MARKETPLACE: string;
	PRODUCT_UPDATES: string;
	VIDEO_TUTORIALS: string;
	TAP_TO_PAY_PAGE: string;
	CARD_TERMS: string;
	ATM_LOCATOR: string;
	SUPPORT_PHONE: string;
	SUPPORT_EMAIL: string;
	/** Who runs the assistant's model, if that isn't the business itself. */
	ASSISTANT_PROVIDER: string;
	/** The service's name at the identity provider. */
	AUTH0_AUDIENCE: string;
	AUTH0_DOMAIN: string;
	AUTH0_CLIENT_ID: string;
	AUTH0_ENABLED: string;
	AUTH0_TOKENS_ENABLED: string;
	/** Identifies the service to Google, whose token the service can then check. */
	GOOGLE_WEB_CLIENT_ID: string;
	/** Identifies the iPhone app to Google. */
	GOOGLE_IOS_CLIENT_ID: string;
	/** The push service's configuration files at build time. Without one the app gets no push messages. */
	FIREBASE_ANDROID_FILE: string;
	FIREBASE_IOS_FILE: string;
	/** The key that encrypts a card's PIN: a public RSA key, in SPKI form as Base64. */
	CARD_PIN_KEY: string;
	GOOGLE_MAPS_KEY: string;
	GOOGLE_MAPS_IOS_KEY: string;
	DATADOG_TOKEN: string;
	DATADOG_ENVIRONMENT: string;
	DATADOG_APP_ID: string;
	DATADOG_SITE: string;
	/** "true" records a part of the sessions, with clients' data on the screen. */
	DATADOG_RECORDING: string;
	SENTRY_DSN: string;
	AMPLITUDE_KEY: string;
	SARDINE_CLIENT_ID: string;
	SARDINE_ENVIRONMENT: string;
	ACTIONCABLE_CONSOLE_REPORTER_ENABLED: string;
	/** The support chat's settings; Android and iPhones have different keys. */
	INTERCOM_APP_ID: string;
	INTERCOM_ANDROID_KEY: string;
	INTERCOM_IOS_KEY: string;
	/** The key of the screen-sharing service for support. */
	COBROWSE_KEY: string;
	/** The key of the attribution service, which counts installations and keeps the links that led to them. */
	APPSFLYER_DEV_KEY: string;
	/** The domain of links that open the app. */
	LINK_DOMAIN: string;
	/** The number of the app's page in the App Store. */
	APP_STORE_ID: string;
	APPIUM_ENABLED: string;
	/** The name of the CI workflow that made the build; "E2E" and "QA" record more metrics. */
	BITRISE_WORKFLOW: string;
	CTA_POPUPS_ENABLED: string;
	FLOW_PROFILING_ENABLED: string;
	FLOW_PROFILING_CONSOLE_REPORTER_ENABLED: string;
	GEOLOCATION_LOGGING: string;
	WHY_DID_YOU_RENDER_ENABLED: string;
}
