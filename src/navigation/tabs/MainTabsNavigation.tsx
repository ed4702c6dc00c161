/*
 * Joins the classic layout's navigator to its bar, starting on the first tab that isn't a
 * placeholder.
 */
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { useCallback } from "react";
import { BottomTabs } from "./bar/BottomTabs";
import { useBottomTabs } from "./tabLists";
import { createTabNavigator } from "./tabNavigator";

/**
 * Created once, outside the component: a navigator made during a render would be a new component
 * type and remount its screens.
 */
const Tabs = createTabNavigator("classic");

export function MainTabsNavigation() {
	const { tabs, defaultTabRoute } = useBottomTabs();
	const tabBar = useCallback(
		({ state }: BottomTabBarProps) => <BottomTabs tabs={tabs} state={state} />,
		[tabs],
	);
	return <Tabs initialRouteName={defaultTabRoute} tabBar={tabBar} />;
}
