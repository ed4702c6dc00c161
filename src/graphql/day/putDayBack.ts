import { parse } from "graphql";
import { type DayCopy, readDay } from "@/utils/storage";
import { fillGaps } from "../cache";
import type { DisconnectableApolloClient } from "../clients";
import type { TimeSheetEntriesQuery } from "../documents/timeSheets.generated";
import { getRetryableClient } from "../offline/getRetryableClient";
import { askUntilAnswered } from "../recovery";
import { type DayQuestion, dayQuestions, keyOf, noteAnswer } from "./dayQuestions";
import { addLaterFields } from "./laterFields";
import { nearDay } from "./nearDays";

/**
 * Adds the stored copy of the user's day to the cache, without replacing what was fetched or saved since the start. All
 * restored data is refetched as soon as possible.
 */
export function putDayBack(client: DisconnectableApolloClient): void {
	const { documents = {}, copies = [] } = readDay() ?? {};
	const missing = [...copies, ...clocksThatRunOn(client, documents.TimeSheetEntries, copies)]
		.filter((copy) => copy.day >= nearDay(-1).startAt && !dayQuestions.has(keyOf(copy)))
		// If two copies contain the same visit, the newer one is written last, and wins.
		.sort((one, other) => one.takenAt - other.takenAt)
		.flatMap(({ name, variables, data }) => {
			const document = documents[name];
			return document ? { name, variables, data, query: parse(document) } : [];
		});
	if (!missing.length) return;

	const { cache } = client;
	fillGaps(cache, missing);
	for (const { name, query, variables } of missing)
		noteAnswer({ name, query, variables, isCopy: true });
	for (const question of client.getObservableQueries("active")) addLaterFields(cache, question);
	getRetryableClient().copyIsIn();
	client.showKnown();
	askAnew(client);
}

/**
 * On a new day, the only entry that the phone can know is a timer that has been running since the day before. If the app
 * has run since then, its cache is newer than the copy, and has the timers that haven't been sent yet.
 */
function clocksThatRunOn(
	client: DisconnectableApolloClient,
	document: string | undefined,
	copies: readonly DayCopy[],
): DayCopy[] {
	const [yesterday, today] = [nearDay(-1).startAt, nearDay(0).startAt];
	const hoursOf = (wanted: string) =>
		copies.find(({ name, day }) => name === "TimeSheetEntries" && day === wanted);
	const last = hoursOf(yesterday);
	if (!last || !document || hoursOf(today)) return [];
	const { variables } = last;
	const shown = client.readQuery({ query: parse(document), variables }, true) ?? last.data;
	const { timeSheetEntries } = shown as TimeSheetEntriesQuery;
	const nodes = timeSheetEntries.nodes.filter(({ ticking }) => ticking);
	return [
		{
			...last,
			day: today,
			variables: { ...variables, activeOnDate: today },
			data: { timeSheetEntries: { ...timeSheetEntries, nodes, totalCount: nodes.length } },
		},
	];
}

/** Screens that read from the cache first wouldn't refetch by themselves. Those of visits and forms do. */
function askAnew(client: DisconnectableApolloClient): void {
	const isOfToday = ({ variables }: DayQuestion) =>
		[variables.startAt, variables.activeOnDate].includes(nearDay(0).startAt);
	const ask = (isWanted: (question: DayQuestion) => boolean) =>
		Promise.all(
			[...dayQuestions.values()]
				.filter((question) => question.isCopy && isWanted(question))
				.map(({ query, variables }) =>
					client.query({ query, variables, fetchPolicy: "network-only" }),
				),
		);
	askUntilAnswered(async () => {
		// Fetches today's data first, since the connection may soon be lost again.
		await ask(isOfToday);
		await ask(({ variables }) => Boolean(variables.startAt ?? variables.activeOnDate));
	});
}
