import type { ApolloCache, Reference } from "@apollo/client";
import { subDays } from "date-fns";
import { Subject } from "rxjs";
import { memoizedStartOfDayISOString, toPresentableDate } from "@/utils/format";

/** Emits when the service has answered with a day of the signed-in user. */
export const ownDayFetched = new Subject<void>();

/** The start cursor of a day's list that only holds entries made on the phone, as the service hasn't answered yet. */
export const CREATED_ON_PHONE = "begun on the phone";

/** Whether the service has answered with this day. Otherwise the list may be incomplete. */
export const isDayFetched = (day: { pageInfo: { startCursor?: string | null } }): boolean =>
	day.pageInfo.startCursor !== CREATED_ON_PHONE;

interface Arguments {
	filter?: { activeOnDate?: string; currentUserOnly?: boolean; assignedTo?: string };
	first?: number;
	after?: string | null;
}

/** The id of a list that timers change: a day's first page, or a user's latest entry. */
export function timeSheetListId(args: Arguments | null): string | undefined {
	const { activeOnDate, currentUserOnly, assignedTo } = args?.filter ?? {};
	if (activeOnDate && !args?.after) return `${currentUserOnly ? "own" : "all"} ${activeOnDate}`;
	return assignedTo && args?.first === 1 ? `latest ${assignedTo}` : undefined;
}

const cacheIdOf = (listName: string) => `TimeSheetEntryConnection:${listName}`;
/** The list of the signed-in user's entries on the account's day at that instant, or on an earlier day. */
export const ownDayListId = (timezone: string, instant: Date, daysBefore = 0) => {
	const day = subDays(toPresentableDate(timezone)(instant), daysBefore);
	return cacheIdOf(`own ${memoizedStartOfDayISOString(timezone, day)}`);
};
/** Everybody's entries of the same day, which managers see. */
export const everybodysDayListId = (ownListId: string) => ownListId.replace("own", "all");
export const latestEntryListId = (userId: string) => cacheIdOf(`latest ${userId}`);

export interface ListedEntry {
	ref: Reference;
	startAt: string;
	ticking: boolean;
	/** In milliseconds; infinity while it runs. */
	endAt: number;
	visitId?: string;
}

/**
 * A list's entries, or undefined if the cache doesn't hold it. `readQuery` can't be used: while Apollo reapplies
 * optimistic updates, it may return the list as later updates have left it.
 */
export function readEntries(cache: ApolloCache, listId: string): ListedEntry[] | undefined {
	let entries: ListedEntry[] | undefined;
	cache.modify<{ nodes: readonly Reference[] }>({
		id: listId,
		optimistic: true,
		broadcast: false,
		fields: {
			nodes(nodes, { readField }) {
				const refs = nodes as readonly Reference[];
				entries = refs.map((ref) => {
					const startAt = readField<string>("startAt", ref) ?? "";
					const ticking = readField<boolean>("ticking", ref) ?? false;
					const seconds = ticking
						? Number.POSITIVE_INFINITY
						: (readField<number>("finalDuration", ref) ?? 0);
					const visitId = readField<string>("id", readField<Reference>("visit", ref));
					return { ref, startAt, ticking, endAt: Date.parse(startAt) + seconds * 1000, visitId };
				});
				return nodes;
			},
		},
	});
	return entries;
}

/** Whether the service has answered with this day. It then contains each entry that was running at that time. */
export function isListFetched(cache: ApolloCache, listId: string): boolean {
	let isFetched = false;
	cache.modify<{ pageInfo: { startCursor?: string | null } }>({
		id: listId,
		optimistic: true,
		broadcast: false,
		fields: {
			pageInfo(pageInfo) {
				isFetched = isDayFetched({ pageInfo: pageInfo as { startCursor?: string | null } });
				return pageInfo;
			},
		},
	});
	return isFetched;
}

export function replaceEntries(
	cache: ApolloCache,
	listId: string,
	refs: readonly Reference[],
): void {
	cache.modify<{ nodes: readonly Reference[]; totalCount: number }>({
		id: listId,
		optimistic: true,
		fields: { nodes: () => refs as never, totalCount: () => refs.length },
	});
}
