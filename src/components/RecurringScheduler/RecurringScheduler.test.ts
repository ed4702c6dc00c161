/** @jest-environment ./scripts/jest/anyTimeZone.js */
import { BillingFrequencyEnum } from "@/graphql/enums";
import {
	computeBasicInvoicingRecurrence,
	computeBasicRecurrence,
	computeInvoicingRecurrence,
	computeRecurrence,
	getLastDay,
	getSummaryFromRRule,
} from ".";

declare const setTimeZone: (zone: string) => void;

const day = (month: number, date: number, year = 2026) => new Date(year, month - 1, date);
const monthly = BillingFrequencyEnum.PERIODIC;

test("rules are written as the service reads them", () => {
	setTimeZone("America/New_York");
	const start = day(1, 15, 2024);
	const lines = (rule?: string) => rule?.split("\n");
	expect(lines(computeBasicRecurrence(start, "Weekly"))).toEqual([
		"DTSTART:20240115T050000Z",
		"RRULE:FREQ=WEEKLY;INTERVAL=1;BYDAY=MO",
	]);
	expect(lines(computeBasicRecurrence(start, "BiWeekly"))?.[1]).toBe(
		"RRULE:FREQ=WEEKLY;INTERVAL=2;WKST=SU",
	);
	expect(lines(computeBasicRecurrence(start, "Monthly"))?.[1]).toBe(
		"RRULE:FREQ=MONTHLY;BYMONTHDAY=15",
	);
	expect(computeBasicRecurrence(start, "AsNeeded")).toBeUndefined();
	expect(lines(computeRecurrence(start, "Weekly", 6, "MONTHS"))?.[1]).toBe(
		"RRULE:FREQ=WEEKLY;INTERVAL=1;BYDAY=MO;UNTIL=20240714T235900Z",
	);
	expect(lines(computeBasicInvoicingRecurrence(start, monthly))).toEqual([
		"DTSTART:20240131T050000Z",
		"RRULE:FREQ=MONTHLY;BYMONTHDAY=-1",
	]);
	expect(computeBasicInvoicingRecurrence(start, "ON_COMPLETION")).toBeUndefined();
});

test.each([
	"America/New_York",
	"Europe/London",
	"Asia/Tokyo",
	"Pacific/Auckland",
	"Pacific/Honolulu",
])("with the phone in %s the days are those of its calendar", (zone) => {
	setTimeZone(zone);
	// A Monday in summer time.
	expect(getSummaryFromRRule(computeRecurrence(day(7, 6), "BiWeekly", 4, "WEEKS"))).toEqual({
		firstDate: day(7, 6),
		lastDate: day(7, 20),
		total: 2,
	});
	expect(getSummaryFromRRule(computeRecurrence(day(7, 31), "Monthly", 1, "YEARS"))).toEqual({
		firstDate: day(7, 31),
		lastDate: day(5, 31, 2027),
		total: 7,
	});
	const invoices = (start: Date) =>
		getSummaryFromRRule(computeInvoicingRecurrence(start, getLastDay(start, 6, "MONTHS"), monthly));
	expect(invoices(day(1, 15))).toMatchObject({ lastDate: day(7, 31), total: 7 });
	expect(invoices(day(7, 1))).toMatchObject({ firstDate: day(7, 31), total: 6 });
});
