import * as names from "./names";
import type { RouteName } from "./screenGroups";

/** Screens that need the full height, or that a press on a tab must not interrupt. */
export const ROUTES_WITHOUT_BOTTOM_TABS: readonly RouteName[] = [
	names.SMS_CONVERSATION_ROUTE,
	names.FRANCHISE_SWITCHER_ROUTE,
	names.TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE,
	names.TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE,
	names.MONEY_MANAGEMENT_ISSUE_CARD_ROUTE,
	names.MONEY_MANAGEMENT_MOVE_MONEY_ROUTE,
	names.MONEY_MANAGEMENT_SIGN_UP_ENTRY_ROUTE,
	names.MONEY_MANAGEMENT_SIGN_UP_ADDRESS_CONFIRM_ROUTE,
];

/** Tabs whose screens extend below the classic tab bar and add their own padding. */
export const ROUTES_WITH_ABSOLUTE_POSITIONED_BOTTOM_TABS: readonly RouteName[] = [
	names.SCHEDULE_TAB_ROUTE,
];
