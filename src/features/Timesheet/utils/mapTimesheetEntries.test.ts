import { mapTimesheetEntries, type TimesheetEntry } from "./mapTimesheetEntries";

const timezone = "America/Denver";
const entry = (startAt: string, finalDuration: number, more: object = {}) =>
	({ id: startAt, startAt, finalDuration, ticking: false, note: null, ...more }) as TimesheetEntry;
const map = (dateInView: Date, ...timesheetEntries: TimesheetEntry[]) =>
	mapTimesheetEntries({ dateInView, timezone, timesheetEntries });

test("times show by the account's clock of that season, whatever the phone's zone", () => {
	const [winter, summer] = map(
		new Date(2026, 0, 12),
		entry("2026-01-12T16:00:00.000Z", 5400),
		entry("2026-07-12T16:00:00.000Z", 60),
	);
	expect(winter?.zonedStartAt).toEqual(new Date(2026, 0, 12, 9));
	expect(winter?.zonedEndAt).toEqual(new Date(2026, 0, 12, 10, 30));
	expect(summer?.zonedStartAt).toEqual(new Date(2026, 6, 12, 10));
});

test("a night's work belongs to both days, and a break is a gap of more than rounding causes", () => {
	const day = new Date(2026, 0, 12);
	const [later, next, first, night] = map(
		day,
		entry("2026-01-12T20:00:02.000Z", 60),
		entry("2026-01-12T19:00:00.000Z", 3600),
		entry("2026-01-12T18:00:00.500Z", 3598),
		entry("2026-01-12T05:00:00.000Z", 36 * 3600),
	);
	expect([later, next, first].map((one) => one?.startsWithBreak)).toEqual([false, true, false]);
	expect(night).toMatchObject({
		startedBeforeDateInView: true,
		continuesBeyondDateInView: true,
		spansEntireDateInView: true,
	});
});

test.each([
	[
		"Ann Lee - Spring cleanup",
		{
			visit: { id: "v", title: "Mow", client: { name: "Ann Lee" } },
			job: { title: "Spring cleanup" },
		},
	],
	[
		"Ann Lee - Mow",
		{ visit: { id: "v", title: "Ann Lee - Mow", client: { name: "Ann Lee" } }, job: null },
	],
	["Ann Lee", { visit: { id: "v", title: null, client: { name: "Ann Lee" } }, job: null }],
	[undefined, { visit: null, job: null }],
])("an entry is called %s", (title, more) => {
	expect(map(new Date(), entry("2026-01-12T16:00:00.000Z", 1, more))[0]?.title).toBe(title);
});
