import { Platform } from "react-native";
import type { RouteName } from "@/navigation/routes";
import * as routes from "@/navigation/routes";
import { settings } from "@/platform/settings";
import { ADVANCED_LOGGING_ENABLED } from "@/utils/logging";
import { storage } from "@/utils/storage";

/** Screens with passwords, PINs, cards or bank details. Session replay masks them completely. */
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

/** Records all sessions in test builds, and for accounts with advanced logging. */
const isFullMode = () =>
	["QA", "E2E"].includes(settings.BITRISE_WORKFLOW) ||
	storage.readBoolean(ADVANCED_LOGGING_ENABLED) === true;

/**
 * The monitoring's configuration, read once at the start. Presses and requests are reported by
 * `platform/telemetry/services` instead: the automatic tracking would re-render whole lists, and record signed URLs.
 */
export function buildConfiguration(isFull = isFullMode()) {
	return {
		clientToken: settings.DATADOG_TOKEN,
		environment: settings.DATADOG_ENVIRONMENT,
		applicationId: settings.DATADOG_APP_ID,
		site: settings.DATADOG_SITE || undefined,
		nativeCrashReports: Platform.OS !== "ios",
		sessionSampleRate: isFull ? 100 : 4,
		verbosity: isFull ? "warn" : undefined,
		sessionReplay: {
			isOn: settings.DATADOG_RECORDING === "true",
			sampleRate: isFull ? 100 : 25,
			imagePrivacy: isFull ? "MASK_NONE" : "MASK_NON_BUNDLED_ONLY",
			maskedScreens: MASKED_SCREENS,
		},
	};
}
