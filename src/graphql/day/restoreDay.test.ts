import type { DocumentNode } from "@apollo/client";
import { parse } from "graphql";

/* Starts the app without a network. The documents request few fields, since the tests are about which data is used. */

const hours = `query TimeSheetEntries($activeOnDate: ISO8601DateTime, $currentUserOnly: Boolean) {
	timeSheetEntries(filter: { activeOnDate: $activeOnDate, currentUserOnly: $currentUserOnly }) {
		__typename
		nodes { __typename id ticking }
		pageInfo { __typename startCursor }
		totalCount
	}
}`;
const plan = `query ScheduledItems($startAt: ISO8601DateTime) {
	scheduledItems(startAt: $startAt) { __typename nodes { __typename id title } }
}`;
const visit = `query Visit($visitId: EncodedId) { visit(id: $visitId) { __typename id title instructions } }`;
const documents = { TimeSheetEntries: hours, ScheduledItems: plan, Visit: visit };

// Fake timers keep the data from being refetched.
jest.useFakeTimers();

function startApp() {
	const { createGraphQLClient } = require("../clients/createGraphQLClient");
	const { registerDayQuery } = require("./dayQueries");
	const { accountDayRange } = require("./nearDays");
	const { restoreDay } = require("./restoreDay");
	const { writeStoredDay, storage } = require("@/utils/storage");
	storage.write("@session", { accountId: "1", userId: "2" });
	const client = createGraphQLClient();
	const read = (text: string, variables: object) =>
		client.readQuery({ query: parse(text), variables });
	const write = (text: string, variables: object, data: object) =>
		client.writeQuery({ query: parse(text), variables, data });
	/** Simulates what a tap shows until it is sent. */
	const tap = (text: string, variables: object, data: object) =>
		client.cache.recordOptimisticTransaction(
			(cache: typeof client.cache) => cache.writeQuery({ query: parse(text), variables, data }),
			"tap",
		);
	/** Simulates an answer about the day after the start. */
	const hear = (name: string, text: string, variables: object, data: object) => {
		const query: DocumentNode = parse(text);
		registerDayQuery({ name, query, variables });
		write(text, variables, data);
	};
	const keep = (...copies: object[]) =>
		writeStoredDay(
			documents,
			copies.map((copy) => JSON.stringify({ takenAt: 1, ...copy })),
		);
	/** Queries a visit like a screen does, while the service can't be reached. */
	const ask = (visitId: string, fields: string) => {
		const query = parse(`query Visit($visitId: EncodedId) { visit(id: $visitId) { ${fields} } }`);
		const shown = client.watchQuery({ query, variables: { visitId } });
		shown.subscribe(() => undefined);
		return () => shown.getCurrentResult().data?.visit;
	};
	return {
		accountDayRange,
		restoreDay: () => restoreDay(client),
		read,
		write,
		tap,
		hear,
		keep,
		ask,
	};
}

test.each([
	["the clock that has run on since the evening", false, "2"],
	["the timer that was started since, though it hasn't been sent", true, "3"],
])("a new day begins with %s", (_, isTapped, runningId) => {
	// Each has a cache of its own.
	jest.resetModules();
	const { accountDayRange, restoreDay, read, keep, tap } = startApp();
	const [yesterday, today] = [accountDayRange(-1).startAt, accountDayRange(0).startAt];
	const entry = (id: string, ticking: boolean) => ({ __typename: "TimeSheetEntry", id, ticking });
	const asked = (activeOnDate: string) => ({ activeOnDate, currentUserOnly: true });
	const evening = (...nodes: object[]) => ({
		timeSheetEntries: {
			__typename: "TimeSheetEntryConnection",
			nodes,
			pageInfo: { __typename: "PageInfo", startCursor: "MQ" },
			totalCount: nodes.length,
		},
	});
	keep({
		name: "TimeSheetEntries",
		day: yesterday,
		variables: asked(yesterday),
		data: evening(entry("1", false), entry("2", true)),
	});
	if (isTapped) tap(hours, asked(yesterday), evening(entry("2", false), entry("3", true)));
	restoreDay();
	expect(read(hours, asked(today))).toMatchObject({
		timeSheetEntries: { nodes: [{ id: runningId, ticking: true }], totalCount: 1 },
	});
});

test("what the service has said since the start counts more than the phone's copies", () => {
	const { accountDayRange, restoreDay, read, hear, keep } = startApp();
	const { startAt } = accountDayRange(0);
	const known = { __typename: "Visit", id: "7", title: "Mowing at 8" };
	keep(
		{
			name: "Visit",
			day: startAt,
			variables: { visitId: "7" },
			data: { visit: { ...known, instructions: "Gate code 4711" } },
		},
		{
			name: "Visit",
			day: accountDayRange(-2).startAt,
			variables: { visitId: "5" },
			data: { visit: { ...known, id: "5", instructions: "Of last week" } },
		},
	);
	const moved = { ...known, title: "Mowing at 10" };
	hear(
		"ScheduledItems",
		plan,
		{ startAt },
		{
			scheduledItems: { __typename: "ScheduledItemConnection", nodes: [moved] },
		},
	);
	restoreDay();
	expect(read(visit, { visitId: "7" })).toMatchObject({
		visit: { title: "Mowing at 10", instructions: "Gate code 4711" },
	});
	expect(read(visit, { visitId: "5" })).toBeNull();
});

test("what was corrected since the start stays, though only yesterday's copies have the record's list", () => {
	const { accountDayRange, restoreDay, read, write, keep } = startApp();
	const contact = `query Contact($id: EncodedId) {
		visit(id: $id) { __typename id client { __typename id phone street } }
	}`;
	const stored = { __typename: "Visit", id: "6", title: "Mowing", instructions: "Gate code 4711" };
	const harriet = { __typename: "Client", id: "c", phone: "0101", street: "12 Elm St" };
	documents.Visit = visit.replace(
		"instructions",
		"instructions client { __typename id phone street }",
	);
	keep({
		name: "Visit",
		day: accountDayRange(-1).startAt,
		variables: { visitId: "6" },
		data: { visit: { ...stored, client: harriet } },
	});
	const phone = `query Client($id: EncodedId) { client(id: $id) { __typename id phone } }`;
	const { street: _, ...corrected } = { ...harriet, phone: "0199" };
	write(phone, { id: "c" }, { client: corrected });
	restoreDay();
	expect(read(contact, { id: "6" })).toMatchObject({
		visit: { client: { phone: "0199", street: "12 Elm St" } },
	});
	documents.Visit = visit;
});

test("the day is restored even if the token can't be renewed for lack of a connection", async () => {
	const { accountDayRange, read, ask, keep } = startApp();
	const kept = { __typename: "Visit", id: "8", title: "Mowing", instructions: "Gate code 4711" };
	const copy = { name: "Visit", day: accountDayRange(0).startAt, variables: { visitId: "8" } };
	keep({ ...copy, data: { visit: kept } });
	const shown = ask("8", "id title instructions");
	await jest.advanceTimersByTimeAsync(0);
	expect(read(visit, { visitId: "8" })).toEqual({ visit: kept });
	expect(shown()).toMatchObject(kept);
});

test("a visit stored by an earlier version opens with defaults for new fields, unless other fields are missing", async () => {
	const { FIELD_DEFAULTS }: typeof import("./fieldDefaults") = require("./fieldDefaults");
	Object.assign(FIELD_DEFAULTS, { "Visit.tools": [] });
	const { accountDayRange, restoreDay, ask, keep } = startApp();
	const known = { __typename: "Visit", id: "9", title: "Mowing" };
	const copy = { name: "Visit", day: accountDayRange(0).startAt, variables: { visitId: "9" } };
	keep({ ...copy, data: { visit: { ...known, instructions: "" } } });
	const fields = "__typename id title tools { __typename id }";
	const askedBefore = ask("9", fields);
	restoreDay();
	await Promise.resolve();
	const whole = { ...known, tools: [] };
	expect([askedBefore(), ask("9", fields)(), ask("9", `${fields} colour`)()]).toEqual([
		whole,
		whole,
		undefined,
	]);
});
