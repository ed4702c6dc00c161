import { type BottomTabBarProps, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { type ParamListBase, useNavigationState } from "@react-navigation/native";
import { type ComponentProps, type ReactNode, useEffect } from "react";
import { IsTabSelectedContext, useLazyStartup } from "@/providers/AppState";
import {
	groupsOfStack,
	type Layout,
	type RouteName,
	routesInGroups,
	type ScreenGroup,
	type StackRoute,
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

type TabProps = ComponentProps<typeof TabFrame>;

/** Not `useIsFocused`: a screen above the tabs, such as a picker, doesn't leave the tab. */
function Tab(props: TabProps) {
	const isSelected = useNavigationState(
		({ routes, index }) => routes[index]?.key === props.route.key,
	);
	return (
		<IsTabSelectedContext value={isSelected}>
			<TabFrame {...props} />
		</IsTabSelectedContext>
	);
}

/** The navigator calls it as a plain function, which can't use hooks. */
const renderTab = (props: TabProps) => <Tab {...props} />;

/** Creates a layout's tabs, each with its own stack. */
export function createTabNavigator(layout: Layout) {
	const Tabs = createBottomTabNavigator<ParamListBase>();
	const tabs = tabRoutes(layout).map((name) => {
		const groups: readonly ScreenGroup[] = groupsOfStack[name as StackRoute];
		return { name, Stack: createStack(groups), screens: routesInGroups(groups) };
	});
	const firstScreens = tabs.flatMap(({ screens }) => screens.slice(0, 1));
	const allScreens = tabs.flatMap(({ screens }) => screens);
	/** The tabs' first screens, then those that open from them. */
	const likelyNextScreens = [...new Set([...firstScreens, ...allScreens])];
	return function TabsOfLayout({ initialRouteName, tabBar }: Props) {
		const { setIsMainTabsMounted } = useLazyStartup();
		usePrefetchScreens(likelyNextScreens);
		useEffect(() => setIsMainTabsMounted(true), [setIsMainTabsMounted]);
		return (
			<Tabs.Navigator
				initialRouteName={initialRouteName}
				screenOptions={{ headerShown: false, tabBarHideOnKeyboard: false }}
				screenLayout={renderTab}
				backBehavior="history"
				tabBar={tabBar}
			>
				{tabs.map(({ name, Stack }) => (
					<Tabs.Screen key={name} name={name} component={Stack} />
				))}
			</Tabs.Navigator>
		);
	};
}
