import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { Toast } from "@/tessaline";
import { CreationOptionsMenu } from "./CreationOptionsMenu";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const text = (id: string) => ({ id, defaultMessage: id });
const show = (prepareSample: () => Promise<() => void>) =>
	render(
		<IntlProvider locale="en">
			<CreationOptionsMenu
				showPrefill
				object="quotes"
				heading={text("Your first quote")}
				sample={[text("Sample"), text("-")]}
				blank={[text("Blank"), text("-")]}
				preparingText={text("Creating")}
				prepareSample={prepareSample}
			/>
			<Toast />
		</IntlProvider>,
	);
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

it("writes the sample only while the sheet is open", async () => {
	const write = jest.fn();
	show(async () => write);
	fireEvent.press(screen.getByText("Sample"));
	expect(screen.getByText("Creating")).toBeTruthy();
	await pass(1900);
	expect(write).not.toHaveBeenCalled();
	await pass(200);
	expect(write).toHaveBeenCalledTimes(1);

	screen.unmount();
	show(async () => write);
	fireEvent.press(screen.getByText("Sample"));
	await pass(500);
	fireEvent.press(screen.getByTestId("backdrop"));
	await pass(5000);
	expect(write).toHaveBeenCalledTimes(1);
});

it("offers both again after a failure", async () => {
	show(() => Promise.reject(new Error("offline")));
	fireEvent.press(screen.getByText("Sample"));
	await pass(100);
	expect(screen.getByText("Blank")).toBeTruthy();
	expect(screen.getByText(/couldn't be made/)).toBeTruthy();
});
