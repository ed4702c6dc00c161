import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import type { ParamListBase } from "@react-navigation/native";
import { type RouteName, routePlaces, type StackRoute, stackPlaces } from "../routes";
import { createStack } from "../stacks/screens";

const Tab = createBottomTabNavigator<ParamListBase>();

const tabs = (Object.keys(routePlaces) as RouteName[])
	.filter((name) => routePlaces[name].includes("classicTabs"))
	.map((name) => ({ name, Stack: createStack(stackPlaces[name as StackRoute]) }));

export function MainTabs() {
	return (
		<Tab.Navigator screenOptions={{ headerShown: false }} backBehavior="history">
			{tabs.map(({ name, Stack }) => (
				<Tab.Screen key={name} name={name} component={Stack} />
			))}
		</Tab.Navigator>
	);
}
