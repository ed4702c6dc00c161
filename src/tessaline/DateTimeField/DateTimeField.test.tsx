import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { TessalineContext, tessalineContextDefaultValues } from "../context";
import { InputDate } from "../InputDate";
import { InputTime, roundUpToNearestMinutes } from "../InputTime";
import { fromWallClock, toWallClock } from "../i18n/wallClock";

/** Replaces the phone's picker. Tests answer through the props of its last render. */
const mockPicker = jest.fn();
jest.mock("../platform/DateTimePicker", () => ({
	DateTimePicker: (props: unknown) => {
		mockPicker(props);
		return null;
	},
}));
const picker = () => mockPicker.mock.lastCall[0];

const inAuckland = {
	...tessalineContextDefaultValues,
	timeZone: "Pacific/Auckland",
	timeFormat: "HH:mm",
};
const show = (field: React.ReactElement) =>
	render(<TessalineContext value={inAuckland}>{field}</TessalineContext>);

it.each([
	["2026-05-14T17:30:00Z", "Asia/Kathmandu", "2026-05-14T23:15"],
	// The clocks go forward at 10:00Z, and back at 09:00Z.
	["2026-03-08T09:30:00Z", "America/Los_Angeles", "2026-03-08T01:30"],
	["2026-03-08T10:30:00Z", "America/Los_Angeles", "2026-03-08T03:30"],
	["2026-11-01T19:00:00Z", "America/Los_Angeles", "2026-11-01T11:00"],
])("%s in %s is %s on the local clock, and vice versa", (instant, zone, wall) => {
	const shown = toWallClock(new Date(instant), zone);
	expect(shown.toISOString().slice(0, 16)).toBe(wall);
	expect(fromWallClock(shown, zone)).toEqual(new Date(instant));
});

it("a time that daylight saving skips is moved one hour forward", () => {
	const zones = { "America/Los_Angeles": "03-08T10:30", "Europe/Berlin": "03-29T01:30" };
	for (const [zone, instant] of Object.entries(zones)) {
		const wall = new Date(`2026-${instant.slice(0, 5)}T02:30:00Z`);
		expect(fromWallClock(wall, zone)).toEqual(new Date(`2026-${instant}:00Z`));
	}
});

it("starts at the next half hour", () => {
	const at = (time: string) => new Date(`2026-05-14T${time}Z`);
	expect(roundUpToNearestMinutes(at("10:00:00.001"), 30)).toEqual(at("10:30:00"));
	expect(roundUpToNearestMinutes(at("10:30:00"), 30)).toEqual(at("10:30:00"));
});

it("stores the first instant of the selected day in the account's zone", () => {
	const report = jest.fn();
	const value = "2026-05-14T17:30:00Z";
	show(<InputDate placeholder="Due" value={value} onChange={report} />);
	expect(screen.getByText("May 15, 2026", { includeHiddenElements: true })).toBeTruthy();
	fireEvent.press(screen.getByLabelText("Due"));
	act(() => picker().onConfirm(new Date("2026-05-20T17:30:00Z")));
	expect(report).toHaveBeenLastCalledWith(new Date("2026-05-20T12:00:00Z"));
	// Selecting the same day again is no change.
	act(() => picker().onConfirm(new Date("2026-05-14T13:00:00Z")));
	expect(report).toHaveBeenLastCalledWith(new Date(value));
});

it("shows the error for a missing time after its picker was cancelled", async () => {
	show(<InputTime name="start" placeholder="Start" validations={{ required: "Choose a time" }} />);
	fireEvent.press(screen.getByLabelText("Start"));
	expect(picker()).toMatchObject({ isVisible: true, is24Hour: true, minuteInterval: 5 });
	act(() => picker().onCancel());
	expect(await screen.findByText("Choose a time", { includeHiddenElements: true })).toBeTruthy();
	expect(picker().isVisible).toBe(false);
});

it.each([
	["start", null],
	[undefined, undefined],
])("clears a field named %s to %s", (name, cleared) => {
	const report = jest.fn();
	show(<InputTime name={name} value={new Date()} placeholder="Start" onChange={report} />);
	fireEvent.press(screen.getByLabelText("Clear input"));
	expect(report.mock.lastCall[0]).toBe(cleared);
});
