import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useRef } from "react";
import { AccessibilityInfo, Text } from "react-native";
import { InputPressable } from "../InputPressable";
import { OptionPicker } from "./OptionPicker";
import { Sheet } from "./Sheet";
import type { SheetHandle } from "./Sheet.types";

jest.mock("@react-native-picker/picker", () => ({
	Picker: Object.assign(() => null, { Item: () => null }),
}));

const Day = () => {
	const sheet = useRef<SheetHandle>(null);
	return (
		<>
			<InputPressable placeholder="Paid on" onPress={() => sheet.current?.open()} />
			<Sheet ref={sheet} label="Paid on">
				<Text onPress={() => sheet.current?.close()}>Done</Text>
			</Sheet>
		</>
	);
};
const Terms = () => (
	<OptionPicker
		{...{ label: "Terms", valueText: "Net 30", hint: "", testID: "terms" }}
		options={[]}
		onChange={jest.fn()}
	>
		<Text>Net 30</Text>
	</OptionPicker>
);

test.each([
	["a date", Day, "Paid on", "press"],
	["an option", Terms, "Terms", "accessibilityTap"],
])(
	"after selecting %s with a screen reader, the focus returns to its field",
	async (_, Form, label, press) => {
		jest.useFakeTimers();
		jest.spyOn(AccessibilityInfo, "isScreenReaderEnabled").mockResolvedValue(true);
		const lead = jest.spyOn(AccessibilityInfo, "sendAccessibilityEvent").mockReturnValue();
		render(<Form />);
		await act(() => jest.advanceTimersByTimeAsync(0));
		const field = screen.getByLabelText(label);
		fireEvent(field, press, { currentTarget: {} });
		await act(() => jest.advanceTimersByTimeAsync(5000));
		lead.mockClear();
		fireEvent.press(screen.getByText("Done"));
		await act(() => jest.advanceTimersByTimeAsync(5000));
		expect(lead).toHaveBeenCalledTimes(1);
	},
);
