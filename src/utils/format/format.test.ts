import { enUS } from "date-fns/locale/en-US";
import { es } from "date-fns/locale/es";
import { convertDateToUTC } from "./accountTimeZone";
import { formattedAddress } from "./addresses";
import { accountFormattedDate, formatDay, shortFormattedDate, timeSince } from "./dates";
import { abbreviatedCurrencyFormat, currencyFormat, unitPriceFormat } from "./money";
import { e164PhoneFormat, friendlyPhoneFormat } from "./phoneNumbers";
import { humanBytesToMb } from "./sizes";
import {
	formatSecondsAsStopwatch,
	getOffsetInMinutesBetweenLocalAndAccountTimezone,
	timerDurationFormat,
} from "./times";

test.each([
	[0, "$0.00", "$0", "$0"],
	[-1234.5, "-$1,234.50", "-$1,235", "-$1.2k"],
	[-0.001, "-$0.00", "-$0", "-$0"],
	[1.005, "$1.00", "$1", "$1"],
	[999.5, "$999.50", "$1,000", "$1000"],
	[1150, "$1,150.00", "$1,150", "$1.2k"],
	[2000, "$2,000.00", "$2,000", "$2k"],
	[999_950, "$999,950.00", "$999,950", "$1000k"],
	[2_500_000, "$2,500,000.00", "$2,500,000", "$2.5M"],
	[null, undefined, undefined, undefined],
	[Number.NaN, undefined, undefined, undefined],
])("%p is written as %s, %s and %s", (amount, full, whole, short) => {
	expect(currencyFormat("$", amount)).toBe(full);
	expect(currencyFormat("$", amount, false)).toBe(whole);
	expect(abbreviatedCurrencyFormat("$", amount)).toBe(short);
});

test.each([
	[58, "$58.00"],
	[1212.345, "$1,212.345"],
	[-0.0625, "-$0.0625"],
	[100 / 3, "$33.3333"],
])("a unit price of %p is written as %s", (price, text) => {
	expect(unitPriceFormat("$", price)).toBe(text);
});

test("a date is the day of the account's zone, wherever the phone is", () => {
	const night = new Date("2026-01-05T03:00:00Z");
	const zone = "America/Toronto";
	expect(accountFormattedDate(night, "%m/%d/%Y", zone)).toBe("01/04/2026");
	expect(accountFormattedDate(night, "%d/%m/%Y", zone)).toBe("04/01/2026");
	expect(accountFormattedDate(night, undefined, zone)).toBe("Jan 04, 2026");
	expect(shortFormattedDate(night, zone)).toBe("Jan 04");
	expect(shortFormattedDate(new Date("nonsense"), zone)).toBe("");
	expect(convertDateToUTC(night).getHours()).toBe(3);
});

test.each([
	["MMMM dd", "January 05", "5 de enero"],
	["MMM dd, yyyy", "Jan 05, 2026", "5 ene 2026"],
	["do", "5th", "5"],
])("%s is written in the order of the language", (pattern, english, spanish) => {
	const day = new Date(2026, 0, 5);
	expect(formatDay(day, pattern, enUS)).toBe(english);
	expect(formatDay(day, pattern, es)).toBe(spanish);
});

test("the account's offset is that of the given date, not of today", () => {
	const minutesTo = (zone: string, day: string) =>
		getOffsetInMinutesBetweenLocalAndAccountTimezone(zone, new Date(day));
	// Phoenix never changes its clocks, New York does.
	const between = (day: string) =>
		minutesTo("America/New_York", day) - minutesTo("America/Phoenix", day);
	expect(between("2026-02-10T12:00:00Z")).toBe(-120);
	expect(between("2026-03-28T12:00:00Z")).toBe(-180);
});

test("durations, sizes, addresses and phone numbers read as people write them", () => {
	expect([3661, 59.9, 360_000].map(formatSecondsAsStopwatch)).toEqual([
		"01:01:01",
		"00:00:59",
		"100:00:00",
	]);
	expect([0, 90, 6000].map(timerDurationFormat)).toEqual(["00:00", "01:30", "100:00"]);
	expect(timeSince(Date.now() - 5 * 60_000)).toBe("5 minutes ago");
	expect(timeSince(Date.now())).toBe("now");
	expect(timeSince("soon")).toBe("soon");
	expect(humanBytesToMb(1_005_000)).toBe("1.01");
	expect(formattedAddress({ street1: "1 Main St", city: "Springfield", postalCode: "7" })).toBe(
		"1 Main St\nSpringfield 7",
	);
	expect(friendlyPhoneFormat("2085550142")).toBe("(208) 555-0142");
	expect(e164PhoneFormat("020 7946 0958", "GB")).toBe("+442079460958");
	expect(() => e164PhoneFormat("call me")).toThrow();
});
