/*
 * Joins the point of sale's navigator to its bar, both fed from one hook.
 */
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { useCallback } from "react";
import { POSBottomTabs } from "./bar/POSBottomTabs";
import { usePOSBottomTabs } from "./tabLists";
import { createTabNavigator } from "./tabNavigator";

const Tabs = createTabNavigator("pointOfSale");

export function POSTabsNavigation() {
	const { tabs, defaultTabRoute } = usePOSBottomTabs();
	// Keeps its identity until the list changes, so other renders hand the navigator the same
	// function.
	const tabBar = useCallback(
		({ state }: BottomTabBarProps) => <POSBottomTabs tabs={tabs} state={state} />,
		[tabs],
	);
	return <Tabs initialRouteName={defaultTabRoute} tabBar={tabBar} />;
}
