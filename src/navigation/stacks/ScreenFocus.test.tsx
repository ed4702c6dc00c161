import { NavigationContainer, useNavigation } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { AccessibilityInfo, Platform } from "react-native";
import { standardHeader } from "@/components/NavigationHeader";
import { PressableRow, Text } from "@/tessaline";
import { navigationRef } from "../routes/navigationRef";
import { ScreenFocus } from "./ScreenFocus";

/** What a rendered element is in tests. */
interface Host {
	props: { children?: unknown };
}

const Stack = createNativeStackNavigator();

function Jobs() {
	const { navigate } = useNavigation<{ navigate: (name: string) => void }>();
	return (
		<PressableRow accessibilityLabel="Mow the lawn" onPress={() => navigate("Job")}>
			<Text>Mow the lawn</Text>
		</PressableRow>
	);
}
const Job = () => <Text>Today</Text>;

test("Android's screen reader is led to a new screen's title, and back to the pressed element", async () => {
	jest.useFakeTimers();
	jest.replaceProperty(Platform, "OS", "android");
	jest.spyOn(AccessibilityInfo, "isScreenReaderEnabled").mockResolvedValue(true);
	const lead = jest.spyOn(AccessibilityInfo, "sendAccessibilityEvent").mockReturnValue();
	render(
		<IntlProvider locale="en">
			<NavigationContainer ref={navigationRef}>
				<Stack.Navigator
					screenOptions={standardHeader}
					screenLayout={({ children, route }) => (
						<>
							{children}
							<ScreenFocus routeKey={route.key} />
						</>
					)}
				>
					<Stack.Screen name="Jobs" component={Jobs} options={{ title: "Jobs" }} />
					<Stack.Screen name="Job" component={Job} options={{ title: "Job 7" }} />
				</Stack.Navigator>
			</NavigationContainer>
		</IntlProvider>,
	);
	await act(() => jest.advanceTimersByTimeAsync(2000));
	expect(lead).not.toHaveBeenCalled();

	const pressed = {};
	fireEvent(screen.getByLabelText("Mow the lawn"), "press", { currentTarget: pressed });
	await act(() => jest.advanceTimersByTimeAsync(2000));
	expect(lead.mock.calls.map(([part]) => (part as never as Host).props.children)).toEqual([
		"Job 7",
	]);

	await act(async () => {
		navigationRef.goBack();
		await jest.advanceTimersByTimeAsync(2000);
	});
	expect(lead.mock.lastCall?.[0]).toBe(pressed);
});
