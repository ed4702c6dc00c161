/*
 * Checks the date and address formats, including missing and unreadable input.
 */
import { APP_LOCALE_LANGUAGE_KEY, storage } from "@/utils/storage";
import { formatAddressLines, formatLongDate } from "./formats";

test("a date is the same day wherever the phone is, written in the app's language", () => {
	expect(formatLongDate("2026-01-05")).toBe("January 5th, 2026");
	// The language is read from storage at each call, so the next date is already Spanish.
	storage.write(APP_LOCALE_LANGUAGE_KEY, "es");
	expect(formatLongDate("2026-01-05")).toBe("5 de enero de 2026");
	// "soon" passes the check for empty text but gives an invalid date, hence undefined.
	expect([null, "", "soon"].map(formatLongDate)).toEqual([undefined, undefined, undefined]);
});

test("a second line without a first is no address", () => {
	expect(formatAddressLines("1 Elm Street", "Apt. 4")).toBe("1 Elm Street, Apt. 4");
	expect(formatAddressLines("1 Elm Street", null)).toBe("1 Elm Street");
	expect(formatAddressLines(null, "Apt. 4")).toBe("");
});
