import { fireEvent, render, screen } from "@testing-library/react-native";
import { Platform, Text } from "react-native";
import { OptionPicker } from "./OptionPicker";

const mockOpen = jest.fn();
jest.mock("@react-native-picker/picker", () => {
	const { useImperativeHandle } = jest.requireActual("react");
	const Picker = ({ ref }: { ref: unknown }) => {
		useImperativeHandle(ref, () => ({ focus: mockOpen }));
		return null;
	};
	return { Picker: Object.assign(Picker, { Item: () => null }) };
});

it("opens the list for Android's screen reader, which presses without a touch", () => {
	jest.replaceProperty(Platform, "OS", "android");
	render(
		<OptionPicker
			{...{ label: "Terms", valueText: "Net 30", hint: "", testID: "terms" }}
			options={[]}
			onChange={jest.fn()}
		>
			<Text>Net 30</Text>
		</OptionPicker>,
	);
	const field = screen.getByTestId("terms");
	const [{ name: actionName }] = field.props.accessibilityActions;
	fireEvent(field, "accessibilityAction", { nativeEvent: { actionName } });
	expect(mockOpen).toHaveBeenCalledTimes(1);
});

it.each([
	[undefined, 1],
	[true, 0],
])("opens Android's list by a touch, with disabled: %s", (disabled, times) => {
	jest.replaceProperty(Platform, "OS", "android");
	mockOpen.mockClear();
	render(
		<OptionPicker
			{...{ label: "Repeats", valueText: "Never", hint: "", testID: "repeats", disabled }}
			options={[]}
			onChange={jest.fn()}
		>
			<Text>Never</Text>
		</OptionPicker>,
	);
	fireEvent.press(screen.getByText("Never"));
	expect(mockOpen).toHaveBeenCalledTimes(times);
});
