import { useMemo } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
import { useUnreadConversationCount } from "@/features/SmsCommunication/hooks/unreadConversationCount";
import { useScreenRights } from "@/hooks/useScreenRights";
import {
	FLAT_NAV_CLIENTS_TAB_ROUTE,
	FLAT_NAV_INVOICES_TAB_ROUTE,
	FLAT_NAV_JOBS_TAB_ROUTE,
	FLAT_NAV_QUOTES_TAB_ROUTE,
	FLAT_NAV_SCHEDULE_TAB_ROUTE,
	firstScreen,
	HOME_TAB_ROUTE,
	MORE_TAB_ROUTE,
	POS_CLIENTS_TAB_ROUTE,
	POS_HOME_TAB_ROUTE,
	POS_PAYMENTS_TAB_ROUTE,
	type RouteName,
	SCHEDULE_TAB_ROUTE,
	SEARCH_TAB_ROUTE,
	type StackRoute,
	TIMESHEET_TAB_ROUTE,
} from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { useUserContext } from "@/providers/User";
import type { IconName } from "@/tessaline";
import { messages } from "../messages";
import type { BottomTabItem } from "./bar/types";

const useUnreadTextCount = () => useUnreadConversationCount().unreadConversationCount;

type Row = [route: StackRoute, name: MessageDescriptor, iconName: IconName, isShown: boolean];

/**
 * Returns a stable list, which changes only with the language and the user's rights. Until the rights are known, every
 * possible tab keeps its space, so that none moves under a finger.
 */
function useTabs(rows: Row[]): BottomTabItem[] {
	const { formatMessage } = useIntl();
	const isPersonKnown = useUserContext().user.id !== undefined;
	const isAccountKnown = Boolean(useAccountContext().account.createdAt);
	const areRightsKnown = isPersonKnown && isAccountKnown;
	const shown = rows.filter(([, , , isShown]) => isShown || !areRightsKnown);
	const key = shown.map(([route, , , isShown]) => `${route} ${isShown}`).join();
	// biome-ignore lint/correctness/useExhaustiveDependencies: `key` represents the rows
	return useMemo(
		() =>
			shown.map(([route, name, iconName, isShown]) => ({
				id: route,
				route,
				params: { screen: firstScreen(route) },
				name: formatMessage(name),
				iconName,
				isPlaceOnly: !isShown,
				useCount: route === HOME_TAB_ROUTE ? useUnreadTextCount : undefined,
			})),
		[key, formatMessage],
	);
}

interface TabList {
	tabs: BottomTabItem[];
	defaultTabRoute: RouteName;
}

/** The classic layout's tabs. The app opens on the first one that the user may see. */
export function useBottomTabs(): TabList {
	const { can } = useAuthorize();
	const { mayOpen } = useScreenRights();
	const { mobileHomeNonAdminTreatment } = useAccountContext().account;
	const tabs = useTabs([
		[
			HOME_TAB_ROUTE,
			messages.home,
			"home",
			can("viewHomeTab") || mobileHomeNonAdminTreatment === "on",
		],
		[SCHEDULE_TAB_ROUTE, messages.schedule, "calendar", mayOpen(SCHEDULE_TAB_ROUTE)],
		[TIMESHEET_TAB_ROUTE, messages.timeSheet, "timer", mayOpen(TIMESHEET_TAB_ROUTE)],
		[SEARCH_TAB_ROUTE, messages.search, "search", mayOpen(SEARCH_TAB_ROUTE)],
		[MORE_TAB_ROUTE, messages.more, "menu", true],
	]);
	const first = tabs.find(({ isPlaceOnly }) => !isPlaceOnly);
	return { tabs, defaultTabRoute: first?.route ?? MORE_TAB_ROUTE };
}

export function useFlatNavBottomTabs() {
	const { can } = useAuthorize();
	const tabs = useTabs([
		[FLAT_NAV_QUOTES_TAB_ROUTE, messages.quotes, "quote", can("viewFlatNavQuotesTab")],
		[FLAT_NAV_SCHEDULE_TAB_ROUTE, messages.schedule, "calendar", true],
		[FLAT_NAV_JOBS_TAB_ROUTE, messages.jobs, "job", can("viewFlatNavJobsTab")],
		[FLAT_NAV_INVOICES_TAB_ROUTE, messages.invoices, "invoice", can("viewFlatNavInvoicesTab")],
		[FLAT_NAV_CLIENTS_TAB_ROUTE, messages.clients, "clients", can("viewFlatNavClientsTab")],
		[MORE_TAB_ROUTE, messages.more, "more", true],
	]);
	return { tabs };
}

export function usePOSBottomTabs(): TabList {
	const tabs = useTabs([
		[POS_HOME_TAB_ROUTE, messages.posHome, "home", true],
		[POS_CLIENTS_TAB_ROUTE, messages.posClients, "user", true],
		[POS_PAYMENTS_TAB_ROUTE, messages.posPayments, "invoice", true],
	]);
	return { tabs, defaultTabRoute: POS_HOME_TAB_ROUTE };
}
