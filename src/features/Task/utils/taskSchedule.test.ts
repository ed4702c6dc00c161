/** @jest-environment ./scripts/jest/anyTimeZone.js */
import { RecurrenceOptions } from "@/components/RecurringScheduler";
import {
	getInitialScheduleValues,
	getScheduleChanges,
	readSchedule,
	writeRule,
	writeSchedule,
} from "./taskSchedule";

declare const setTimeZone: (zone: string) => void;

const account = "America/Los_Angeles";
const weekly = {
	friendly: "Weekly on Mondays",
	calendarRule: "DTSTART:20270301T080000Z\nRRULE:FREQ=WEEKLY;INTERVAL=1;BYDAY=MO",
};
/** Monday, 1 March 2027, from nine to ten in Los Angeles. */
const task = {
	startAt: "2027-03-01T17:00:00.000Z",
	endAt: "2027-03-01T18:00:00.000Z",
	allDay: false,
};

test.each(["America/New_York", "America/Los_Angeles", "Pacific/Honolulu", "Asia/Tokyo"])(
	"with the phone in %s a task stays on its day of the account's calendar",
	(zone) => {
		setTimeZone(zone);
		const day = { startAt: "2027-03-05T08:00:00.000Z", endAt: null, allDay: true };
		expect(writeSchedule(readSchedule(day, account), account)).toEqual(day);

		// A free hour on Monday evening, which is Tuesday already in New York.
		const slot = getInitialScheduleValues({ startTime: "2027-03-02T05:30:00.000Z" }, account);
		expect(writeRule({ ...slot, recurrenceRule: RecurrenceOptions.Weekly })).toMatch(
			/DTSTART:20270301.*BYDAY=MO/s,
		);
	},
);

test("a task of four whole days takes four on its new ones too", () => {
	// From Friday, 12 March, to Monday; clocks go forward in between.
	const days = { startAt: "2027-03-12T08:00:00.000Z", endAt: "2027-03-16T06:59:00.000Z" };
	const scheduleBefore = readSchedule({ ...days, allDay: true }, account);
	const moved = { ...scheduleBefore, startDate: new Date(2027, 2, 19) };
	const edit = { schedule: moved, scheduleBefore, editFuture: undefined, timeZone: account };
	expect(getScheduleChanges(edit)).toEqual({
		startAt: "2027-03-19T07:00:00.000Z",
		endAt: "2027-03-23T06:59:00.000Z",
		allDay: true,
	});
});

describe("a change of a weekly task", () => {
	const scheduleBefore = readSchedule({ ...task, recurrenceSchedule: weekly }, account);
	const tuesday = new Date(2027, 2, 2);
	const change = (changes: object, editFuture?: boolean) =>
		getScheduleChanges({
			schedule: { ...scheduleBefore, ...changes },
			scheduleBefore,
			editFuture,
			timeZone: account,
		});

	test.each([
		["of the hour leaves the rule alone", { startTime: new Date(task.endAt) }, true, undefined],
		["of one day leaves it alone", { startDate: tuesday }, false, undefined],
		["of all days moves it", { startDate: tuesday }, true, /BYDAY=TU/],
		["to no repetition ends it", { recurrenceRule: "DoesNotRepeat" }, undefined, null],
	])("%s", (_, changes, editFuture, rule) => {
		const { recurrenceRule, ...sent } = change(changes, editFuture);
		if (rule instanceof RegExp) expect(recurrenceRule).toMatch(rule);
		else expect(recurrenceRule).toBe(rule);
		expect(sent.editFuture).toBe(rule === null ? true : editFuture);
	});

	it("sends neither day nor time that nobody has changed, unless all later tasks are to have them", () => {
		expect(change({}, false)).toEqual({ editFuture: false });
		expect(change({}, true)).toEqual({ ...task, editFuture: true });
	});

	it("gives all later tasks the day that this one alone was moved to", () => {
		const day = { startAt: "2027-03-04T17:00:00.000Z", endAt: "2027-03-04T18:00:00.000Z" };
		const moved = readSchedule({ ...task, ...day, recurrenceSchedule: weekly }, account);
		const edit = { schedule: moved, scheduleBefore: moved, editFuture: true, timeZone: account };
		const asItStands = getScheduleChanges(edit);
		expect(asItStands).toMatchObject({ ...day, recurrenceRule: expect.stringMatching(/BYDAY=TH/) });
		const friday = { ...moved, startDate: new Date(2027, 2, 5) };
		const onFriday = getScheduleChanges({ ...edit, schedule: friday });
		expect(onFriday.recurrenceRule).toMatch(/BYDAY=FR/);
	});

	it("keeps the hour of a task whose end was removed", () => {
		expect(change({ endTime: undefined })).toMatchObject({ ...task, endAt: task.startAt });
	});

	it("removes the end with the times, and everything with the day", () => {
		const noTimes = { startTime: undefined, endTime: undefined };
		expect(change(noTimes)).toMatchObject({ endAt: null, allDay: true });
		expect(change({ ...noTimes, startDate: undefined })).toEqual({
			startAt: null,
			endAt: null,
			allDay: false,
			editFuture: undefined,
		});
	});
});
