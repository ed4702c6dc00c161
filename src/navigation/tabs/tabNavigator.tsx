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
import { useFetchAhead } from "../stacks/useFetchAhead";
import { TabFrame } from "./TabFrame";

interface Props {
	initialRouteName?: RouteName;
	/** Changes only with the list of tabs, so that the bar isn't drawn with every screen. */
	tabBar: (props: BottomTabBarProps) => ReactNode;
}

/** The tabs of one layout, each with the stack of its own screens. */
export function createTabNavigator(layout: Layout) {
	const Tab = createBottomTabNavigator<ParamListBase>();
	const places = tabRoutes(layout).map((name) => stackPlaces[name as StackRoute]);
	const stacks = tabRoutes(layout).map((name, at) => ({
		name,
		Stack: createStack(places[at] as Place[]),
	}));
	// First what the tabs open on, then what opens from there.
	const screens = places.map(routesAt);
	const likelyNext = [
		...new Set([...screens.flatMap(([first]) => first ?? []), ...screens.flat()]),
	];
	return function Tabs({ initialRouteName, tabBar }: Props) {
		const { setIsMainTabsMounted } = useLazyStartup();
		useFetchAhead(likelyNext);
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
