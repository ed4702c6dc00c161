/*
 * Builds the list of tabs for each layout from the user's rights. Each layout's hook states its
 * candidates in display order, and a shared hook filters, translates and memoizes them. The
 * navigators pass the result to their bars, which rely on its identity to skip renders. While the
 * user or the account is loading, a tab that isn't allowed yet becomes a placeholder instead of
 * vanishing.
 */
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

/**
 * A hook that travels in the tab's data and is called while the tab renders. A tab must therefore
 * keep the same one for as long as it is mounted.
 */
const useUnreadTextCount = () => useUnreadConversationCount().unreadConversationCount;

interface TabOptions {
	/**
	 * Becomes the tab's id as well, so it must be unique within a list.
	 */
	route: StackRoute;
	name: MessageDescriptor;
	iconName: IconName;
	/** Whether the user may see the tab. */
	isAllowed: boolean;
}

/**
 * Returns a stable list, which changes only with the language and the user's rights. Until the rights are known, every
 * possible tab keeps its space, so that none moves under a finger.
 */
function useTabs(options: TabOptions[]): BottomTabItem[] {
	const { formatMessage } = useIntl();
	const isUserKnown = useUserContext().user.id !== undefined;
	const isAccountKnown = Boolean(useAccountContext().account.createdAt);
	// Both are needed, since a right that reads as missing may just not have loaded.
	const areRightsKnown = isUserKnown && isAccountKnown;
	// Of the classic layout's five options, all five stay while the rights are loading. If only
	// the last is allowed afterwards, one remains and takes the whole width.
	const visibleOptions = options.filter(({ isAllowed }) => isAllowed || !areRightsKnown);
	// Callers pass a new array in each render, so its content is compared as text. The right is
	// part of it because a placeholder that becomes a real tab keeps its route, and the list must
	// still be rebuilt. Names and icons are left out, so they must stay fixed for a route.
	const key = visibleOptions.map(({ route, isAllowed }) => `${route} ${isAllowed}`).join();
	// biome-ignore lint/correctness/useExhaustiveDependencies: `key` represents the options
	return useMemo(
		() =>
			visibleOptions.map(({ route, name, iconName, isAllowed }) => ({
				id: route,
				route,
				params: { screen: firstScreen(route) },
				name: formatMessage(name),
				iconName,
				isPlaceholder: !isAllowed,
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
	// A second way to the home tab, for users without the right to view it.
	const { mobileHomeNonAdminTreatment } = useAccountContext().account;
	const tabs = useTabs([
		{
			route: HOME_TAB_ROUTE,
			name: messages.home,
			iconName: "home",
			isAllowed: can("viewHomeTab") || mobileHomeNonAdminTreatment === "on",
		},
		{
			route: SCHEDULE_TAB_ROUTE,
			name: messages.schedule,
			iconName: "calendar",
			isAllowed: mayOpen(SCHEDULE_TAB_ROUTE),
		},
		{
			route: TIMESHEET_TAB_ROUTE,
			name: messages.timeSheet,
			iconName: "timer",
			isAllowed: mayOpen(TIMESHEET_TAB_ROUTE),
		},
		{
			route: SEARCH_TAB_ROUTE,
			name: messages.search,
			iconName: "search",
			isAllowed: mayOpen(SEARCH_TAB_ROUTE),
		},
		{ route: MORE_TAB_ROUTE, name: messages.more, iconName: "menu", isAllowed: true },
	]);
	// Skips placeholders, so while the rights are loading this may be a later tab than afterwards.
	const firstTab = tabs.find(({ isPlaceholder }) => !isPlaceholder);
	// The last tab is allowed for everyone, so the search finds at least that one. The fallback is
	// there for the type checker.
	return { tabs, defaultTabRoute: firstTab?.route ?? MORE_TAB_ROUTE };
}

/**
 * The flattened layout's tabs. It names no default route, and its navigator is given none. The
 * schedule is listed for its button, although it opens above the tabs.
 */
export function useFlatNavBottomTabs() {
	const { can } = useAuthorize();
	const tabs = useTabs([
		{
			route: FLAT_NAV_QUOTES_TAB_ROUTE,
			name: messages.quotes,
			iconName: "quote",
			isAllowed: can("viewFlatNavQuotesTab"),
		},
		{
			route: FLAT_NAV_SCHEDULE_TAB_ROUTE,
			name: messages.schedule,
			iconName: "calendar",
			isAllowed: true,
		},
		{
			route: FLAT_NAV_JOBS_TAB_ROUTE,
			name: messages.jobs,
			iconName: "job",
			isAllowed: can("viewFlatNavJobsTab"),
		},
		{
			route: FLAT_NAV_INVOICES_TAB_ROUTE,
			name: messages.invoices,
			iconName: "invoice",
			isAllowed: can("viewFlatNavInvoicesTab"),
		},
		{
			route: FLAT_NAV_CLIENTS_TAB_ROUTE,
			name: messages.clients,
			iconName: "clients",
			isAllowed: can("viewFlatNavClientsTab"),
		},
		{ route: MORE_TAB_ROUTE, name: messages.more, iconName: "more", isAllowed: true },
	]);
	return { tabs };
}

/**
 * The point of sale's tabs. All are allowed, so there are no placeholders and only the language
 * changes the list.
 */
export function usePOSBottomTabs(): TabList {
	const tabs = useTabs([
		{ route: POS_HOME_TAB_ROUTE, name: messages.posHome, iconName: "home", isAllowed: true },
		{ route: POS_CLIENTS_TAB_ROUTE, name: messages.posClients, iconName: "user", isAllowed: true },
		{
			route: POS_PAYMENTS_TAB_ROUTE,
			name: messages.posPayments,
			iconName: "invoice",
			isAllowed: true,
		},
	]);
	// Can be fixed, because this tab doesn't depend on any right.
	return { tabs, defaultTabRoute: POS_HOME_TAB_ROUTE };
}
