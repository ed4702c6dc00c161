import { parse } from "graphql";
import { readStoredDay, type StoredDayQuery } from "@/utils/storage";
import { addMissingData } from "../cache";
import type { DisconnectableApolloClient } from "../clients";
import type { TimeSheetEntriesQuery } from "../documents/timeSheets.generated";
import { getRetryableClient } from "../offline/getRetryableClient";
import { retryQuery } from "../recovery";
import { type DayQuery, dayQueries, dayQueryKey, registerDayQuery } from "./dayQueries";
import { addFieldDefaults } from "./fieldDefaults";
import { accountDayRange } from "./nearDays";

/**
 * Adds the stored copy of the user's day to the cache, without replacing what was fetched or saved since the start. All
 * restored data is refetched as soon as possible.
 */
export function restoreDay(client: DisconnectableApolloClient): void {
	const { documents = {}, copies = [] } = readStoredDay() ?? {};
	const runningTimers = timersSinceYesterday(client, documents.TimeSheetEntries, copies);
	const missingCopies = [...copies, ...runningTimers]
		.filter((copy) => copy.day >= accountDayRange(-1).startAt && !dayQueries.has(dayQueryKey(copy)))
		// If two copies contain the same visit, the newer one is written last, and wins.
		.sort((one, other) => one.takenAt - other.takenAt)
		.flatMap(({ name, variables, data }) => {
			const document = documents[name];
			return document ? { name, variables, data, query: parse(document) } : [];
		});
	if (!missingCopies.length) return;

	const { cache } = client;
	addMissingData(cache, missingCopies);
	for (const { name, query, variables } of missingCopies)
		registerDayQuery({ name, query, variables, isCopy: true });
	for (const query of client.getObservableQueries("active")) addFieldDefaults(cache, query);
	getRetryableClient().handleDayRestored();
	client.showCachedData();
	refetchCopies(client);
}

/**
 * On a new day, the only entry that the phone can know is a timer that has been running since the day before. If the app
 * has run since then, its cache is newer than the copy, and has the timers that haven't been sent yet.
 */
function timersSinceYesterday(
	client: DisconnectableApolloClient,
	document: string | undefined,
	copies: readonly StoredDayQuery[],
): StoredDayQuery[] {
	const [yesterday, today] = [accountDayRange(-1).startAt, accountDayRange(0).startAt];
	const timeEntriesOf = (wantedDay: string) =>
		copies.find(({ name, day }) => name === "TimeSheetEntries" && day === wantedDay);
	const yesterdaysCopy = timeEntriesOf(yesterday);
	if (!yesterdaysCopy || !document || timeEntriesOf(today)) return [];
	const { variables } = yesterdaysCopy;
	const latestData =
		client.readQuery({ query: parse(document), variables }, true) ?? yesterdaysCopy.data;
	const { timeSheetEntries } = latestData as TimeSheetEntriesQuery;
	const nodes = timeSheetEntries.nodes.filter(({ ticking }) => ticking);
	return [
		{
			...yesterdaysCopy,
			day: today,
			variables: { ...variables, activeOnDate: today },
			data: { timeSheetEntries: { ...timeSheetEntries, nodes, totalCount: nodes.length } },
		},
	];
}

/** Screens that read from the cache first wouldn't refetch by themselves. Those of visits and forms do. */
function refetchCopies(client: DisconnectableApolloClient): void {
	const isOfToday = ({ variables }: DayQuery) =>
		[variables.startAt, variables.activeOnDate].includes(accountDayRange(0).startAt);
	const refetch = (isIncluded: (dayQuery: DayQuery) => boolean) => {
		const copies = [...dayQueries.values()].filter(({ isCopy }) => isCopy);
		const requests = copies
			.filter(isIncluded)
			.map(({ query, variables }) =>
				client.query({ query, variables, fetchPolicy: "network-only" }),
			);
		return Promise.all(requests);
	};
	retryQuery(async () => {
		// Fetches today's data first, since the connection may soon be lost again.
		await refetch(isOfToday);
		await refetch(({ variables }) => Boolean(variables.startAt ?? variables.activeOnDate));
	});
}
