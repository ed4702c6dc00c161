/** @jest-environment ./scripts/jest/anyTimeZone.js */
import { accountDay, convertDateToUTC, toOutgoingDate, toPresentableDate } from "./accountTimeZone";

declare const setTimeZone: (zone: string) => void;

// These tests run in whatever time zone the machine has.
it.each([
	["America/Denver", "2026-12-17T07:00:00.000Z", new Date(2026, 11, 17)],
	["America/Denver", "2026-07-01T15:30:00.000Z", new Date(2026, 6, 1, 9, 30)],
	// The clocks go forward between these two.
	["America/Denver", "2026-03-08T08:30:00.000Z", new Date(2026, 2, 8, 1, 30)],
	["America/Denver", "2026-03-08T09:30:00.000Z", new Date(2026, 2, 8, 3, 30)],
	["Asia/Tokyo", "2026-12-16T15:00:00.000Z", new Date(2026, 11, 17)],
	["", "2026-12-17T08:15:00.000Z", new Date(2026, 11, 17, 8, 15)],
])("a clock in %s shows %s as the phone shows the date", (zone, instant, shown) => {
	expect(toPresentableDate(zone)(instant)).toEqual(shown);
	expect(toOutgoingDate(zone)(shown).toISOString()).toBe(instant);
});

test.each([
	// In these zones midnight doesn't exist on that day.
	["America/Santiago", new Date(Date.UTC(2026, 8, 6, 15))],
	["Africa/Cairo", new Date(Date.UTC(2026, 3, 24, 12))],
])("on a phone in %s the requested day begins with the business's first hour", (zone, noon) => {
	setTimeZone(zone);
	const { startAt, endAt } = accountDay("America/Denver", noon);
	expect([+endAt - +startAt, startAt.getUTCHours()]).toEqual([24 * 3_600_000 - 1, 6]);
});

test("a recurrence rule's day doesn't shift when the clocks go forward on it", () => {
	setTimeZone("Australia/Sydney");
	const sunday = convertDateToUTC(new Date("2026-10-04T00:00Z"));
	expect([sunday.getMonth(), sunday.getDate()]).toEqual([9, 4]);
});
