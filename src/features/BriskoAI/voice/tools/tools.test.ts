/*
 * Checks three helpers of the voice tools without rendering anything: the conversion between the
 * account's clock and instants, the shortening of long answers, and the check of a search's list
 * and status. The first and the last run over tables of cases, the second on one oversized client.
 */
import { convertTimestampsToAccountTimeZone, fromAccountLocalTime } from "./accountLocalTime";
import { findSearchError } from "./findSearchError";
import { MAX_ANSWER_LENGTH, shorten } from "./shorten";

test.each([
	["America/Denver", "2026-07-01T09:00:00", "2026-07-01T15:00:00.000Z"],
	// The model sometimes adds a zone, but still means the business's local time.
	["America/Denver", "2026-12-23T00:00:00Z", "2026-12-23T07:00:00.000Z"],
	["Asia/Tokyo", "2026-12-23T23:59:59-07:00", "2026-12-23T14:59:59.000Z"],
])("a clock in %s that shows %s means %s, and reads it out again", (zone, localTime, instant) => {
	// Denver is six hours behind UTC in July, so 09:00 becomes 15:00Z, and seven in December, so
	// midnight becomes 07:00Z.
	expect(fromAccountLocalTime(zone, localTime)).toBe(instant);
	const record = { visit: { startAt: instant, day: "2026-12-23" } };
	// The way back gives 19 characters without a zone, so a zone that the model added is cut off
	// here. The plain date in `day` must stay as it is.
	expect(convertTimestampsToAccountTimeZone(record, zone)).toEqual({
		visit: { startAt: localTime.slice(0, 19), day: "2026-12-23" },
	});
});

test("the model still learns who a client with 300 properties and a long note is", () => {
	const client = {
		name: "Harriet Bloom",
		phones: [{ number: "1" }, { number: "2" }],
		properties: Array.from({ length: 300 }, (_, at) => ({ street: `${at} "Long" Meadow Road` })),
		note: "Ring twice. ".repeat(2000),
	};
	const shortenedClient = shorten(client);
	// Stringified twice, since the limit also counts the escaping of quotes. The quotes in the
	// streets make that matter.
	expect(JSON.stringify(JSON.stringify(shortenedClient)).length).toBeLessThan(MAX_ANSWER_LENGTH);
	expect(shortenedClient).toMatchObject({
		name: "Harriet Bloom",
		note: expect.stringMatching(/^Ring twice/),
	});
	// The note has 24,000 characters, which pushes the lists down to one entry before it is cut
	// itself. Without it, both phones and at least 20 properties must survive.
	const { note: _, ...withoutNote } = client;
	const { phones, properties } = shorten(withoutNote);
	expect(phones).toEqual(client.phones);
	expect(properties.slice(0, 20)).toEqual(client.properties.slice(0, 20));
	expect(properties.at(-1)).toMatch(/more, left out/);
});

test.each([
	["INVOICES", "PAST_DUE", undefined],
	["CLIENTS", "isLead", undefined],
	["CLIENTS", undefined, undefined],
	[undefined, undefined, undefined],
	// The service has no such invoices, and would answer with an error.
	["INVOICES", "isLead", /^Unknown status filter: isLead\. This list has: AWAITING_PAYMENT, /],
	// Without a list, the search would show everything, not just what is late.
	[undefined, "PAST_DUE", /needs the list/],
	["QUOTES", undefined, /permission to view quotes\.$/],
])("a search in %s for %s is refused with %s", (list, status, searchError) => {
	const workListOptions = [
		{ name: "CLIENTS", isAvailable: true },
		{ name: "QUOTES", isAvailable: false },
		{ name: "INVOICES", isAvailable: true },
	] as const;
	const found = findSearchError({ workListOptions }, list, status);
	if (searchError) expect(found).toMatch(searchError);
	else expect(found).toBeUndefined();
});
