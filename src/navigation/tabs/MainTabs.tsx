import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import type { ParamListBase } from "@react-navigation/native";
import { type RouteName, routePlaces, type StackRoute, stackPlaces } from "../routes";
import { createStack } from "../stacks/screens";
import { BottomTabs } from "./bar/BottomTabs";
import { useBottomTabs } from "./useBottomTabs";

const Tab = createBottomTabNavigator<ParamListBase>();

const stacks = (Object.keys(routePlaces) as RouteName[])
	.filter((name) => routePlaces[name].includes("classicTabs"))
	.map((name) => ({ name, Stack: createStack(stackPlaces[name as StackRoute]) }));

export function MainTabs() {
	const { tabs, defaultTabRoute } = useBottomTabs();
	return (
		<Tab.Navigator
			initialRouteName={defaultTabRoute}
			screenOptions={{ headerShown: false }}
			backBehavior="history"
			tabBar={({ state }) => <BottomTabs tabs={tabs} state={state} />}
		>
			{stacks.map(({ name, Stack }) => (
				<Tab.Screen key={name} name={name} component={Stack} />
			))}
		</Tab.Navigator>
	);
}
