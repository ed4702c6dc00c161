import {
	NavigationContainer,
	type NavigationProp,
	type ParamListBase,
	StackActions,
	useNavigation,
} from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { useCloseScreen } from ".";

let leave: () => void;
let navigation: NavigationProp<ParamListBase>;

test.each([
	["goes back from its own screen", [], "visit"],
	["leaves a screen alone that was opened above", [StackActions.push("note")], "note"],
	["does nothing once the screen was closed", [StackActions.popToTop()], "visit"],
])("a late answer %s", (_, steps, front) => {
	const Stack = createNativeStackNavigator();
	const Plain = ({ name }: { name: string }) => {
		navigation = useNavigation();
		return <Text>{name}</Text>;
	};
	const Message = () => {
		leave = useCloseScreen();
		return <Plain name="message" />;
	};
	render(
		<NavigationContainer>
			<Stack.Navigator>
				<Stack.Screen name="visit">{() => <Plain name="visit" />}</Stack.Screen>
				<Stack.Screen name="message" component={Message} />
				<Stack.Screen name="note">{() => <Plain name="note" />}</Stack.Screen>
			</Stack.Navigator>
		</NavigationContainer>,
	);
	for (const step of [StackActions.push("message"), ...steps]) act(() => navigation.dispatch(step));
	act(() => leave());
	expect(screen.getByText(front)).toBeTruthy();
	expect(screen.queryByText("message")).toBeNull();
});
