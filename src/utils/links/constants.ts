import { settings } from "@/platform/settings";

/* All pages outside the app that its screens open. Builds without these settings have addresses that lead nowhere. */
const WEB_APP = settings.WEB_APP || "https://app.brisko.example";
const MARKETING_SITE = settings.WEBSITE || "https://www.brisko.example";
const HELP_CENTRE = settings.HELP_CENTRE || "https://help.brisko.example";
const APP_MARKETPLACE = settings.APP_MARKETPLACE || "https://apps.brisko.example";
const COMMUNITY = settings.COMMUNITY || "https://community.brisko.example";

/** `path` begins with a slash, as the service gives it. */
export const toBriskoDeepLink = (path: string): string => `${WEB_APP}${path}`;

export const APP_HELP_CENTRE = `${HELP_CENTRE}/phone-app`;
export const APP_HELP_CENTRE_LOCATION_TIMERS = `${HELP_CENTRE}/phone-app/location-timers`;
export const APP_HELP_CENTER_10DLC_REGISTRATION = `${HELP_CENTRE}/text-messages/10dlc-registration`;
export const APP_HELP_CENTER_TWO_STEP_VERIFICATION = `${HELP_CENTRE}/payments/two-step-verification`;
export const BANK_PAYMENTS_HELP_CENTER = `${HELP_CENTRE}/payments/bank-payments`;
export const BRISKO_PAYMENTS_BASICS_LINK = `${HELP_CENTRE}/payments/basics`;
export const BRISKO_PAYMENTS_PAYOUT_WINDOW_LINK = `${HELP_CENTRE}/payments/payout-window`;
export const BRISKO_TAP_TO_PAY_HELP_CENTER = `${HELP_CENTRE}/payments/tap-to-pay`;

export const CLOSE_ACCOUNT_HELP_CENTER = `${HELP_CENTRE}/account/close-your-account`;
export const PAYMENT_REVIEWS_HELP_CENTER = `${HELP_CENTRE}/payments/payment-reviews`;

export const PRIVACY_POLICY = `${MARKETING_SITE}/privacy-policy/`;
export const REFER_A_FRIEND = `${MARKETING_SITE}/dlp/refer-a-friend/`;
export const TERMS_OF_SERVICE = `${MARKETING_SITE}/terms-of-service/`;
/** Terms for clients who pay a business. */
export const PAYER_TERMS = `${MARKETING_SITE}/payer-terms/`;
export const MOBILE_FEEDBACK = `${MARKETING_SITE}/mobile-feedback`;

export const MONEY_HELP = `${MARKETING_SITE}/ravozuraridavov`;
export const CARD_NETWORK_ATM_LOCATOR =
	settings.ATM_LOCATOR || "https://card-network.example/locator/atm";
/** The card processor's own pages. */
export const CARD_PROCESSOR_LEGAL =
	settings.CARD_TERMS || "https://card-processor.example/en-ca/legal";
export const SUPPORT_PHONE_NUMBER = settings.SUPPORT_PHONE || "1-888-555-0147";
export const SUPPORT_EMAIL = settings.SUPPORT_EMAIL || "support@brisko.example";

export const BPAY_SETUP = toBriskoDeepLink("/brisko_payments/setup");
export const MANAGE_TEAM_SETTINGS = toBriskoDeepLink("/manage_team");
export const PASSWORD_RESET = toBriskoDeepLink("/password_resets/new");
export const BRISKO_TEXT_MESSAGE_SETTINGS = toBriskoDeepLink("/text_messaging_settings");
export const BRISKO_MARKETING_REVIEWS = toBriskoDeepLink(
	"/reviews?nav_label=Marketing&nav_source=sidebar",
);
export const BRISKO_MARKETING_CAMPAIGNS = toBriskoDeepLink(
	"/campaigns?nav_label=Campaigns&nav_source=sidebar",
);
export const BRISKO_HOME = toBriskoDeepLink("/home");
export const BRISKO_MARKETING_SUITE = toBriskoDeepLink(
	"/marketing?nav_label=Marketing&nav_source=mobile",
);
export const BRISKO_SETUP_GUIDE_URL = toBriskoDeepLink("/get_setup?nav_source=mobile");

export const PUBLIC_APP_MARKETPLACE = `${APP_MARKETPLACE}/app_marketplace?nav_label=Apps&nav_source=mobile`;
export const COMMUNITY_FORUM = `${COMMUNITY}/sso?utm_source=phone-app&utm_medium=referral&utm_campaign=community`;

export const APPLE_TAP_TO_PAY_HELP_CENTER =
	settings.TAP_TO_PAY_PAGE || "https://tap-to-pay.phone-maker.example/business";
export const YOUTUBE_TUTORIALS =
	settings.VIDEO_TUTORIALS || "https://videos.brisko.example/tutorials";
export const PRODUCT_UPDATES = settings.PRODUCT_UPDATES || "https://news.brisko.example/phone-app";
