import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { KeyboardController } from "react-native-keyboard-controller";
import { Portal } from "./Portal";

test.each([
	["closes", 300],
	["belongs to a web page and stays", undefined],
])("what covers the app waits for the keyboard, which %s; a toast doesn't", async (_, closing) => {
	jest.useFakeTimers();
	jest.mocked(KeyboardController.isVisible).mockReturnValue(true);
	jest
		.mocked(KeyboardController.dismiss)
		.mockReturnValue(new Promise((resolve) => closing && setTimeout(resolve, closing)));
	render(
		<>
			<Portal onTop>
				<Text>Toast</Text>
			</Portal>
			<Portal>
				<Text>Menu</Text>
			</Portal>
		</>,
	);
	const shown = () => ["Toast", "Menu"].filter((text) => screen.queryByText(text));
	expect(shown()).toEqual(["Toast"]);
	await act(() => jest.advanceTimersByTimeAsync(1000));
	expect(shown()).toEqual(["Toast", "Menu"]);
	jest.mocked(KeyboardController.isVisible).mockReturnValue(false);
});
