import { ApolloLink, type DocumentNode } from "@apollo/client";
import { canonicalStringify, isMutationOperation } from "@apollo/client/utilities";
import { Subject, tap } from "rxjs";
import { isTemporaryFailure } from "../recovery";
import { addFieldDefaults } from "./fieldDefaults";
import { accountDayRange } from "./nearDays";

/** The queries about a user's day: the schedule, time entries, and the visits and forms that the user opens. */
const DAY_OPERATIONS =
	/^(SchedulePrefetch|ScheduledItems|HomeSchedule|TimeSheetEntries|Visit|VisitFormSubmission)$/;

/** If a day's first query isn't answered within this time, the phone's copies are used. */
const FIRST_RESULT_TIMEOUT_MS = 5000;

export interface DayQuery {
	name: string;
	query: DocumentNode;
	variables: Record<string, unknown>;
	/** The result comes from the phone's copy: the service hasn't answered this query since the start. */
	isCopy?: boolean;
	/** The start of the day on which it was answered. */
	answeredOn?: string;
}

/** The queries about a day that the cache can answer, by `dayQueryKey`. A logout clears them. */
export const dayQueries = new Map<string, DayQuery>();
export const dayQueryLoaded = new Subject<DayQuery>();
/** Emits when a mutation was answered, right before the cache is updated. */
export const mutationCompleted = new Subject<void>();

export const dayQueryKey = ({ name, variables }: Pick<DayQuery, "name" | "variables">): string =>
	`${name} ${canonicalStringify(variables)}`;

export function registerDayQuery(dayQuery: DayQuery): void {
	dayQueries.set(dayQueryKey(dayQuery), { ...dayQuery, answeredOn: accountDayRange(0).startAt });
	dayQueryLoaded.next(dayQuery);
}

/** Registers completed queries about a day. Calls `restoreDay` if a query fails, or if none is answered in time. */
export function createDayLink(restoreDay: () => void): ApolloLink {
	let lastQueriedDay: string | undefined;
	return new ApolloLink((operation, forward) => {
		const { operationName: name = "", query, variables } = operation;
		const result = forward(operation);
		if (isMutationOperation(query))
			return result.pipe(tap({ complete: () => mutationCompleted.next() }));
		if (!DAY_OPERATIONS.test(name) || operation.getContext().isFurtherPage) return result;
		if ([...dayQueries.values()].some(({ isCopy }) => isCopy))
			addFieldDefaults(operation.client.cache, operation);
		const day = accountDayRange(0).startAt;
		if (lastQueriedDay !== day)
			setTimeout(() => {
				const hasResult = [...dayQueries.values()].some(({ answeredOn }) => answeredOn === day);
				if (!hasResult) restoreDay();
			}, FIRST_RESULT_TIMEOUT_MS);
		lastQueriedDay = day;
		return result.pipe(
			tap({
				next({ data, errors }) {
					if (data && !errors?.length) registerDayQuery({ name, query, variables });
				},
				error(error) {
					if (isTemporaryFailure(error)) restoreDay();
				},
			}),
		);
	});
}
