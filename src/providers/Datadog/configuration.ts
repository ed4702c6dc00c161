import { Platform } from "react-native";
import type { RouteName } from "@/navigation/routes";
import * as routes from "@/navigation/routes";
import { settings } from "@/platform/settings";
import { ADVANCED_LOGGING_ENABLED } from "@/utils/logging";
import { storage } from "@/utils/storage";

/** Screens with passwords, PINs, cards and bank details: a replay always covers them whole. */
const MASKED_SCREENS: readonly RouteName[] = [
	routes.LOGIN_ROUTE,
	routes.SIGN_UP_ROUTE,
	routes.AUTH0_SIGN_UP_ROUTE,
	routes.POS_SIGN_UP_ROUTE,
	routes.JOIN_TEAM_ROUTE,
	routes.LINK_GOOGLE_ACCOUNT_ROUTE,
	routes.TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE,
	routes.TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE,
	routes.ENTER_CARD_DETAILS_ROUTE,
	routes.MONEY_MANAGEMENT_CARD_DETAILS_ROUTE,
	routes.MONEY_MANAGEMENT_ISSUE_CARD_ROUTE,
	routes.MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE,
	routes.MONEY_MANAGEMENT_SIGN_UP_ENTRY_ROUTE,
	routes.MONEY_MANAGEMENT_STRIPE_HOSTED_WEBVIEW_ROUTE,
	routes.MONEY_MANAGEMENT_WEBVIEW_ROUTE,
	routes.BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE,
	routes.BRISKO_PAYMENTS_MANUAL_CONNECTION_VIEW_ROUTE,
];

/** Everything is watched in test builds, and on the phones of an account that logs everything. */
const isFullMode = () =>
	["QA", "E2E"].includes(settings.BITRISE_WORKFLOW) ||
	storage.readBoolean(ADVANCED_LOGGING_ENABLED) === true;

/**
 * How the monitoring is set up: read once, when the app starts. Presses and requests are told to it
 * (`platform/telemetry/services`), since it would redraw whole lists for the ones and keep signed addresses of the others.
 */
export function buildConfiguration(isFull = isFullMode()) {
	return {
		clientToken: settings.DATADOG_TOKEN,
		environment: settings.DATADOG_ENVIRONMENT,
		applicationId: settings.DATADOG_APP_ID,
		nativeCrashReports: Platform.OS !== "ios",
		sessionSampleRate: isFull ? 100 : 4,
		verbosity: isFull ? "warn" : undefined,
		sessionReplay: {
			sampleRate: isFull ? 100 : 25,
			imagePrivacy: isFull ? "MASK_NONE" : "MASK_NON_BUNDLED_ONLY",
			maskedScreens: MASKED_SCREENS,
		},
	};
}
