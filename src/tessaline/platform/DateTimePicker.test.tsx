import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Platform } from "react-native";
import { DateTimePicker } from "./DateTimePicker";

const mockWheel = jest.fn();
const mockDialog = { open: jest.fn(), dismiss: jest.fn(async () => true) };
jest.mock("@react-native-community/datetimepicker", () => ({
	__esModule: true,
	default: (props: unknown) => {
		mockWheel(props);
		return null;
	},
	get DateTimePickerAndroid() {
		return mockDialog;
	},
}));

const onConfirm = jest.fn();
const onCancel = jest.fn();
const at = (day: number) => new Date(Date.UTC(2026, 4, day, 12));
const picker = (isVisible: boolean, date = at(1)) => (
	<DateTimePicker
		{...{ isVisible, date, onConfirm, onCancel }}
		mode="date"
		timeZone="UTC"
		hasValue={false}
		accessibilityLabel="Paid on"
	/>
);
beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.restoreAllMocks());

test("the iPhone's calendar keeps the selection until it is confirmed, and closing it selects nothing", () => {
	const { rerender } = render(picker(false));
	rerender(picker(true));
	act(() => mockWheel.mock.lastCall[0].onValueChange({}, at(7)));
	// The next render has another current time.
	rerender(picker(true, at(2)));
	fireEvent.press(screen.getByText("Done"));
	expect(onConfirm.mock.calls).toEqual([[at(7)]]);
	rerender(picker(false));
	expect(screen.queryByText("Done")).toBeNull();

	rerender(picker(true));
	expect(mockWheel.mock.lastCall[0].value).toEqual(at(1));
	fireEvent.press(screen.getByTestId("backdrop"));
	expect(onCancel).toHaveBeenCalledTimes(1);
	expect(onConfirm).toHaveBeenCalledTimes(1);
});

test("Android's dialog opens once, and the field stays usable if the phone can't show it", () => {
	jest.replaceProperty(Platform, "OS", "android");
	const { rerender } = render(picker(true));
	rerender(picker(true, at(2)));
	expect(mockDialog.open).toHaveBeenCalledTimes(1);
	mockDialog.open.mock.lastCall[0].onError(new Error("No activity"));
	expect(onCancel).toHaveBeenCalledTimes(1);
	rerender(picker(false));
	expect(mockDialog.dismiss).not.toHaveBeenCalled();
});
