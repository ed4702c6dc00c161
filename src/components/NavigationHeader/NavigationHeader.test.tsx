import { NavigationContainer, type NavigationProp } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { IntlProvider } from "react-intl";
import { Button } from "@/tessaline";
import { NavigationHeader, standardHeader } from ".";

const Stack = createNativeStackNavigator<{ Edit: undefined }>();
const save = jest.fn();
let setOptions: jest.SpyInstance;

function Counter({ navigation }: { navigation: NavigationProp<{ Edit: undefined }> }) {
	setOptions ??= jest.spyOn(navigation, "setOptions");
	const [count, setCount] = useState(0);
	return (
		<>
			<NavigationHeader
				title={count < 3 ? "A few" : "Many"}
				action={<Button label="Save" onPress={() => save(count)} />}
			/>
			<Button label="One more" onPress={() => setCount(count + 1)} />
		</>
	);
}

test("a change on the screen doesn't re-render its header, whose button still uses the latest state", () => {
	render(
		<IntlProvider locale="en">
			<NavigationContainer>
				<Stack.Navigator screenOptions={standardHeader}>
					<Stack.Screen name="Edit" component={Counter} />
				</Stack.Navigator>
			</NavigationContainer>
		</IntlProvider>,
	);
	expect(screen.getByText("A few")).toBeTruthy();
	setOptions.mockClear();
	const addOne = () => fireEvent.press(screen.getByText("One more"));
	addOne();
	addOne();
	expect(setOptions).not.toHaveBeenCalled();
	fireEvent.press(screen.getByText("Save"));
	expect(save).toHaveBeenCalledWith(2);

	addOne();
	expect(screen.getByText("Many")).toBeTruthy();
});
