import { toOutgoingDate, toPresentableDate } from "./accountZone";

// The zone of the phone is whatever machine this runs on.
it.each([
	["America/Denver", "2026-12-17T07:00:00.000Z", new Date(2026, 11, 17)],
	["America/Denver", "2026-07-01T15:30:00.000Z", new Date(2026, 6, 1, 9, 30)],
	["Asia/Tokyo", "2026-12-16T15:00:00.000Z", new Date(2026, 11, 17)],
	["", "2026-12-17T08:15:00.000Z", new Date(2026, 11, 17, 8, 15)],
])("a clock in %s shows %s as the phone shows the date", (zone, instant, shown) => {
	expect(toPresentableDate(zone)(instant)).toEqual(shown);
	expect(toOutgoingDate(zone)(shown).toISOString()).toBe(instant);
});
