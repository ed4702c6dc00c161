/** @jest-environment ./service/testEnvironment.js */
import { parse } from "graphql";

const hours =
	parse(`query TimeSheetEntries($activeOnDate: ISO8601DateTime, $currentUserOnly: Boolean) {
	timeSheetEntries(filter: { activeOnDate: $activeOnDate, currentUserOnly: $currentUserOnly }) {
		__typename
		nodes { __typename id }
		pageInfo { __typename startCursor }
	}
}`);

test("the service's latest time entries are stored, and outdated ones are dropped at the next clock-in", () => {
	jest.useFakeTimers();
	const { createInMemoryCache } = require("../cache");
	const { noteAnswer, writeAnswered } = require("./dayQuestions");
	const { keepDay } = require("./keepDay");
	const { nearDay } = require("./nearDays");
	const { outdateHours, readDay, rememberDay, storage } = require("@/utils/storage");
	storage.write("@session", { accountId: "1", userId: "2" });
	const variables = { activeOnDate: nearDay(0).startAt, currentUserOnly: true };
	const answer = (...ids: string[]) => ({
		timeSheetEntries: {
			__typename: "TimeSheetEntryConnection",
			nodes: ids.map((id) => ({ __typename: "TimeSheetEntry", id })),
			pageInfo: { __typename: "PageInfo", startCursor: "MQ" },
		},
	});
	const kept = () =>
		readDay()?.copies.map(({ data }: { data: ReturnType<typeof answer> }) =>
			data.timeSheetEntries.nodes.map(({ id }) => id),
		);
	const old = { name: "TimeSheetEntries", variables, day: nearDay(0).startAt, takenAt: 1 };
	rememberDay({}, [JSON.stringify({ ...old, data: answer("1") })]);
	const end = keepDay();
	expect(kept()).toEqual([["1"]]);

	// The user clocks in before the service has answered about today.
	writeAnswered.next();
	jest.runAllTimers();
	expect(kept()).toEqual([]);

	const cache = createInMemoryCache();
	noteAnswer({ name: "TimeSheetEntries", query: hours, variables });
	cache.writeQuery({ query: hours, variables, data: answer("1", "2") });
	// A timer's write was answered. Until the cache is updated, the stored time entries would be wrong.
	outdateHours();
	writeAnswered.next();
	expect(kept()).toEqual([]);
	jest.advanceTimersByTime(0);
	expect(kept()).toEqual([["1", "2"]]);
	end();
});
