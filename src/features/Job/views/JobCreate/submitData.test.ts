/** @jest-environment ./scripts/jest/anyTimeZone.js */
import { TZDate } from "@date-fns/tz";
import { format } from "date-fns/format";
import { DEFAULT_FORM_STATE, type JobCreateFormState } from "./formState";
import { getInitialJob } from "./initialJob";
import { buildVisitsData } from "./planVisits";
import { createSubmitData } from "./submitData";

/**
 * Only tells the type checker about the function, which must exist as a global when the tests run.
 */
declare const setTimeZone: (zone: string) => void;

const accountTimeZone = "America/Denver";
/**
 * Reads an instant on the account's clock, whatever zone the phone is in: 03:30 UTC on July 7
 * gives 9:30 PM.
 */
const formatTime = (time: Date) => format(new TZDate(+time, accountTimeZone), "h:mm a");
const user = { id: "maya", name: "Maya" };
/**
 * The sources come last in the spread, so a test can replace any of these defaults, such as
 * shouldScheduleNextDay.
 */
const createInitialJob = (sources: Partial<Parameters<typeof getInitialJob>[0]>) =>
	getInitialJob({ user, shouldScheduleNextDay: false, timeZone: accountTimeZone, ...sources });
/** An instant in July 2026, given as a time in Denver, which is six hours behind UTC. */
const createJulyDate = (day: number, hour: number, minute = 0) =>
	new Date(Date.UTC(2026, 6, day, hour + 6, minute));

test.each(["America/Phoenix", "America/New_York", "Europe/London", "Pacific/Auckland"])(
	"with the phone in %s a job takes place at the account's hours, on its days",
	(zone) => {
		// The slot below is 03:30 UTC on July 7. That is still July 6 in Phoenix and New York, but
		// already July 7 in London and Auckland, so a date taken from the phone's clock would be a
		// day off there.
		setTimeZone(zone);
		// A slot that starts at 9:30 PM.
		const slot = createInitialJob({
			routeParams: { date: createJulyDate(6, 21, 30), teamMember: [] },
		});
		// An empty team in the route's parameters falls back to the user.
		expect(slot.assignedTeam).toEqual([user]);
		const sent = createSubmitData({ ...slot, recurrenceOption: "BiWeekly" }, formatTime);
		expect(sent.timeframe.startAt).toBe("2026-07-06");
		expect(sent.scheduling).toMatchObject({ startTime: "9:30 PM", endTime: "10:30 PM" });
		expect(sent.scheduling.recurrence).toContain("DTSTART:20260706");

		// A time that was set in winter also holds for summer days, and a night visit ends on the next day.
		const winter = new Date(Date.UTC(2026, 0, 5, 22 + 7));
		// Denver is seven hours behind UTC in January, so this runs from 10 PM to 2 AM there. The
		// same UTC time in July would be 11 PM, so the 22:00 expected below shows that the hour on
		// the clock is kept, not the offset.
		const time = { startTime: winter, endTime: new Date(+winter + 4 * 3_600_000) };
		// Start dates are midnights on the phone's clock and stand for a calendar day. The second
		// one makes the visit end in the next year.
		const startDates = [new Date(2026, 6, 6), new Date(2026, 11, 31)];
		const visits = buildVisitsData({ ...slot, startDates, time }, accountTimeZone);
		expect(visits.map(({ schedule }) => [schedule?.startAt, schedule?.endAt])).toEqual([
			[
				{ date: "2026-07-06", time: "22:00", timezone: accountTimeZone },
				{ date: "2026-07-07", time: "02:00", timezone: accountTimeZone },
			],
			[
				{ date: "2026-12-31", time: "22:00", timezone: accountTimeZone },
				{ date: "2027-01-01", time: "02:00", timezone: accountTimeZone },
			],
		]);
		// 11 PM on July 6 in Denver is 05:00 UTC on July 7. New York, London and Auckland have
		// July 7 by then, and counting from their day would give July 8 as tomorrow.
		const now = createJulyDate(6, 23);
		const tomorrow = createInitialJob({ shouldScheduleNextDay: true, now }).startDates;
		expect(tomorrow).toEqual([new Date(2026, 6, 7)]);
	},
);

test.each([
	[23, 20, "11:30 PM"],
	[23, 40, undefined],
])("a job that is begun at %d:%d for the same day isn't long overdue", (hour, minute, time) => {
	// At both times it is already the morning of July 7 in London, while the account still has
	// July 6, the day that the job is for.
	setTimeZone("Europe/London");
	const job = createInitialJob({ now: createJulyDate(6, hour, minute) });
	const sent = createSubmitData({ ...job, startDates: [new Date(2026, 6, 6)] }, formatTime);
	expect(sent.scheduling.startTime).toBe(time);
});

test("when clocks skip the hour from two to three, the visits of other nights keep their length", () => {
	setTimeZone("Europe/London");
	// This instant is 3:05 AM in Denver, five minutes after the clocks went from 2 to 3.
	const { time } = createInitialJob({ now: new Date("2027-03-14T09:05:00Z") });
	// In Denver, the clocks go forward on March 14, 2027. The visits are from 11 PM to 2 AM, and 1:30 to 2:30 AM.
	const on = (hour: number, minute = 0) =>
		new Date(+new TZDate(+(time.startTime as Date), accountTimeZone).setHours(hour, minute));
	// The day before the change, the day itself and a day one week later.
	const startDates = [new Date(2027, 2, 13), new Date(2027, 2, 14), new Date(2027, 2, 21)];
	// Gives the start time, end date and end time of each visit, so that a wrong day shows up as
	// well as a wrong hour.
	const hoursOf = (startTime: Date, endTime: Date) =>
		buildVisitsData(
			{ ...createInitialJob({}), startDates, time: { startTime, endTime } },
			accountTimeZone,
		).map(({ schedule: { startAt, endAt } }) => [startAt.time, endAt.date, endAt.time].join(" "));
	// Both hours are set on the same day, so the end lies before the start. The visit must then
	// end on the day after its start date.
	expect(hoursOf(on(23), on(2))).toEqual([
		"23:00 2027-03-14 02:00",
		"23:00 2027-03-15 02:00",
		"23:00 2027-03-22 02:00",
	]);
	// Here the end comes after the start, so the date stays the same. 02:30 is expected even on
	// March 14, when Denver's clocks skip it.
	expect(hoursOf(on(1, 30), on(2, 30))).toEqual([
		"01:30 2027-03-13 02:30",
		"01:30 2027-03-14 02:30",
		"01:30 2027-03-21 02:30",
	]);
});

// Restores the time zone that the cases below expect.
setTimeZone(accountTimeZone);
/**
 * July 6, 2026 is a Monday, hence the BYDAY=MO below. The duration of six months isn't set here,
 * but comes from the default state.
 */
const plannedJob: JobCreateFormState = {
	...DEFAULT_FORM_STATE,
	startDates: [new Date(2026, 6, 6)],
	time: { startTime: createJulyDate(6, 9), endTime: createJulyDate(6, 10) },
	arrivalWindow: { durationInMinutes: 60 },
	recurrenceOption: "Weekly",
};

// Each row has the end of the test's name, the changes to plannedJob and the part of the result
// that matters. A duration of "." is sent as 0, and 5,551,234,567 is cut to 2,147,483,647, the
// largest signed 32-bit integer.
test.each<[string, Partial<JobCreateFormState>, object]>([
	[
		"that repeats has a duration and its own invoicing",
		{},
		{
			timeframe: { startAt: "2026-07-06", durationValue: 6, durationUnits: "MONTHS" },
			scheduling: { createVisits: true, recurrence: expect.stringContaining("BYDAY=MO") },
			invoicing: {
				invoicingType: "VISIT_BASED",
				recurrence: expect.stringContaining("BYMONTHDAY=-1"),
			},
			arrivalWindow: { durationInMinutes: 60 },
		},
	],
	[
		"whose duration is no number yet isn't taken for one without an end",
		{ durationValue: "." },
		{ timeframe: { durationValue: 0 } },
	],
	[
		"with a phone number as its duration reaches the service, which says what is wrong",
		{ durationValue: 5_551_234_567 },
		{ timeframe: { durationValue: 2 ** 31 - 1 } },
	],
	[
		"that is scheduled later is one visit without a date, whatever was chosen before",
		{ scheduleLater: true },
		{
			timeframe: {},
			scheduling: { createVisits: true, notifyTeam: false, assignedTo: [] },
			invoicing: { invoicingType: "FIXED_PRICE", invoicingSchedule: "ON_COMPLETION" },
		},
	],
	[
		"that is done as needed has no visits, but goes on",
		{ recurrenceOption: "AsNeeded" },
		{
			timeframe: { durationValue: 6 },
			scheduling: { createVisits: false, recurrence: undefined, startTime: undefined },
			arrivalWindow: undefined,
		},
	],
	[
		"on several days gets its visits afterwards, and doesn't repeat",
		{ startDates: [new Date(2026, 6, 6), new Date(2026, 6, 8)] },
		{
			timeframe: { startAt: "2026-07-06" },
			scheduling: { createVisits: false },
			invoicing: { invoicingType: "FIXED_PRICE", recurrence: undefined },
		},
	],
])("a job %s", (_, changes, expected) => {
	// The call above plannedJob runs while the tests are being collected. By now the earlier tests
	// have set the zone to London, where the start dates, made as midnights in Denver, would fall
	// at 7 AM.
	setTimeZone(accountTimeZone);
	expect(createSubmitData({ ...plannedJob, ...changes }, formatTime)).toMatchObject(expected);
});

test("prices that the user can't see are left to the quote", () => {
	const line = { name: "Mowing", category: "SERVICE", quantity: 2, quoteLineItemId: "q1" } as const;
	// The first item has no price at all and the second costs nothing. The two must stay distinct,
	// since only the zero is a price to send.
	const lineItems = [
		{ ...line, id: "1" },
		{ ...line, id: "2", unitPrice: 0 },
	];
	const [unknown, free] =
		createSubmitData({ ...plannedJob, lineItems }, formatTime).lineItems ?? [];
	// The round trip through JSON drops properties that are undefined, so this checks what would
	// be left after serialising.
	expect(JSON.parse(JSON.stringify(unknown))).not.toHaveProperty("unitPrice");
	expect(free).toMatchObject({ unitPrice: 0, quoteLineItemId: "q1" });
});
