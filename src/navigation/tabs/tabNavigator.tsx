import { type BottomTabBarProps, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import type { ParamListBase } from "@react-navigation/native";
import { type ReactNode, useEffect } from "react";
import { useLazyStartup } from "@/providers/AppState";
import {
	type Layout,
	type Place,
	type RouteName,
	routesAt,
	type StackRoute,
	stackPlaces,
	tabRoutes,
} from "../routes";

import { createStack } from "../stacks/screens";
import { usePrefetchScreens } from "../stacks/usePrefetchScreens";
import { TabFrame } from "./TabFrame";

interface Props {
	initialRouteName?: RouteName;
	/** Stable, so that the tab bar doesn't re-render with every screen. */
	tabBar: (props: BottomTabBarProps) => ReactNode;
}

/** Creates a layout's tabs, each with its own stack. */
export function createTabNavigator(layout: Layout) {
	const Tab = createBottomTabNavigator<ParamListBase>();
	const places = tabRoutes(layout).map((name) => stackPlaces[name as StackRoute]);
	const stacks = tabRoutes(layout).map((name, at) => ({
		name,
		Stack: createStack(places[at] as Place[]),
	}));
	// Loads the tabs' first screens, then those that open from them.
	const screens = places.map(routesAt);
	const likelyNext = [
		...new Set([...screens.flatMap(([first]) => first ?? []), ...screens.flat()]),
	];
	return function Tabs({ initialRouteName, tabBar }: Props) {
		const { setIsMainTabsMounted } = useLazyStartup();
		usePrefetchScreens(likelyNext);
		useEffect(() => setIsMainTabsMounted(true), [setIsMainTabsMounted]);
		return (
			<Tab.Navigator
				initialRouteName={initialRouteName}
				screenOptions={{ headerShown: false, tabBarHideOnKeyboard: false }}
				screenLayout={TabFrame}
				backBehavior="history"
				tabBar={tabBar}
			>
				{stacks.map(({ name, Stack }) => (
					<Tab.Screen key={name} name={name} component={Stack} />
				))}
			</Tab.Navigator>
		);
	};
}
