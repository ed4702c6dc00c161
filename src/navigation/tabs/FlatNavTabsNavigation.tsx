/*
 * Joins the flattened layout's navigator to its bar and feeds that bar the list of tabs.
 */
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { useCallback } from "react";
import { FlatNavBottomTabs } from "./bar/FlatNavBottomTabs";
import { useFlatNavBottomTabs } from "./tabLists";
import { createTabNavigator } from "./tabNavigator";

const Tabs = createTabNavigator("flattened");

export function FlatNavTabsNavigation() {
	const { tabs } = useFlatNavBottomTabs();
	// Passes the navigation on as well, since this bar emits the press event and dispatches the
	// change of tab itself.
	const tabBar = useCallback(
		({ state, navigation }: BottomTabBarProps) => (
			<FlatNavBottomTabs tabs={tabs} state={state} navigation={navigation} />
		),
		[tabs],
	);
	return <Tabs tabBar={tabBar} />;
}
