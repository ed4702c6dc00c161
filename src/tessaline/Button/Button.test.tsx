import { fireEvent, render, screen } from "@testing-library/react-native";
import { View } from "react-native";
import { Button } from "./Button";

it("runs its action, unless it is disabled or loading", () => {
	const onPress = jest.fn();
	render(
		<View>
			<Button label="Save" onPress={onPress} />
			<Button label="Disabled" onPress={onPress} disabled />
			<Button label="Busy" onPress={onPress} loading />
		</View>,
	);
	fireEvent.press(screen.getByRole("button", { name: "Disabled" }));
	fireEvent.press(screen.getByRole("button", { name: "Busy", busy: true }));
	expect(onPress).not.toHaveBeenCalled();
	expect(screen.getByText("Busy")).toBeOnTheScreen();

	fireEvent.press(screen.getByRole("button", { name: "Save", busy: false }));
	expect(onPress).toHaveBeenCalledWith();
});

it("is found by its id, or else by its label", () => {
	render(
		<>
			<Button label="Add" testID="ClientAdd" />
			<Button icon="more" accessibilityLabel="More" />
		</>,
	);
	expect(screen.getByTestId("TSL-ClientAdd-Button")).toBeOnTheScreen();
	expect(screen.getByTestId("More")).toBeOnTheScreen();
});
