import type { ObservableQuery } from "@apollo/client";

/** Private members of a watched query. */
interface InnerQuery {
	dirty: boolean;
	activeOperations: Set<unknown>;
	notify(isScheduled?: boolean): void;
	resetNotifications(): void;
	deliverCacheDiff(diff: { complete: boolean }): void;
}

/** Any query: its data and variables don't matter here. */
// biome-ignore lint/suspicious/noExplicitAny: no other type accepts all queries
type WatchedQuery = ObservableQuery<any, any>;

const innerQueryOf = (query: WatchedQuery) => query as unknown as InnerQuery;

/**
 * While an optimistic write exists, Apollo delivers partial data of a record that is still being fetched. Screens don't
 * expect that, so only complete data is passed on.
 */
export function ignorePartialData(query: WatchedQuery): void {
	const innerQuery = innerQueryOf(query);
	const deliverCacheDiff = innerQuery.deliverCacheDiff.bind(query);
	innerQuery.deliverCacheDiff = (diff) => {
		if (diff.complete || query.options.returnPartialData) deliverCacheDiff(diff);
	};
}

/** Shows what is saved while the query is being fetched again. Apollo would show it after the result, with most policies. */
export function showChangesDuringRefetch(query: WatchedQuery): void {
	const innerQuery = innerQueryOf(query);
	const notifyObservers = innerQuery.notify.bind(query);
	innerQuery.notify = (isScheduled) => {
		const isChangedDuringRefetch = innerQuery.dirty && innerQuery.activeOperations.size > 0;
		if (!isChangedDuringRefetch) return notifyObservers(isScheduled);
		innerQuery.resetNotifications();
		deliverCachedData(query);
	};
}

/** Delivers what the cache holds by now. */
export const deliverCachedData = (query: WatchedQuery): void =>
	innerQueryOf(query).deliverCacheDiff(query.getCacheDiff());
