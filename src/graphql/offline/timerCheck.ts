import { type ApolloLink, gql } from "@apollo/client";
import { eachDayOfInterval, subHours } from "date-fns";
import { memoizedStartOfDayISOString, toPresentableDate } from "@/utils/format";
import { correctedNow } from "@/utils/network";
import { DayEntryFragment } from "../documents/timeSheets";
import type { WriteCheck } from "./checkWrite";
import { compareTimesheet } from "./compareTimesheet";
import { mergeTaps, OUTSIDE_VISITS } from "./mergeTaps";
import { type StoredWrite, storedWrites } from "./storedWrites";
import type {
	TrackedDayDocument,
	TrackedDayQuery,
	VisitExistsDocument,
	VisitExistsQuery,
} from "./timerCheck.generated";
import {
	isWaitingTimer,
	mayBePostponed,
	type TimerWrite,
	tapsOf,
	timerShownBefore,
} from "./timerTaps";

/** Has all fields of `TIMESHEET_ENTRIES_QUERY`, since the result also updates the screens. */
const TRACKED_DAY_QUERY: TrackedDayDocument = gql`
	query TrackedDay(
		$activeOnDate: ISO8601DateTime!
		$currentUserOnly: Boolean!
		$canViewJobs: Boolean!
		$after: String
	) {
		timeSheetEntries(
			sort: { field: START_AT, direction: ASCENDING }
			filter: { activeOnDate: $activeOnDate, currentUserOnly: $currentUserOnly }
			first: 100
			after: $after
		) {
			nodes {
				...DayEntry
				endAt
			}
			totalCount
			pageInfo {
				hasNextPage
				endCursor
				startCursor
			}
		}
	}
	${DayEntryFragment}
`;

const VISIT_EXISTS_QUERY: VisitExistsDocument = gql`
	query VisitExists($id: EncodedId!) {
		visit(id: $id) {
			id
		}
	}
`;

/** The starts of the days whose entries a timer write may change. */
function daysToQuery(write: TimerWrite, waitingTimers: readonly TimerWrite[]): string[] {
	const { timezone, tempObjectCreatedAt } = write.context;
	const [firstTapAt = tempObjectCreatedAt] = waitingTimers
		.map(({ context }) => context.tempObjectCreatedAt)
		.sort();
	const accountDayOf = toPresentableDate(timezone);
	// A shift may have begun the evening before, and with it the clock-in.
	const recentDays = eachDayOfInterval({
		start: accountDayOf(subHours(firstTapAt, 12)),
		end: accountDayOf(correctedNow()),
	});
	// The timer that is to be stopped may have started on an earlier day.
	const firstDay = accountDayOf(timerShownBefore(write)?.startAt ?? firstTapAt);
	const starts = [firstDay, ...recentDays].map((day) => memoizedStartOfDayISOString(timezone, day));
	return [...new Set(starts)];
}

/** Visits that may have been deleted. Checked after a refusal, and before a visit's timer is stopped. */
function visitsToQuery(
	write: TimerWrite,
	waitingTimers: readonly TimerWrite[],
	earlierResults: readonly ApolloLink.Result[],
): string[] {
	if (!earlierResults.length && write.context.objectType !== "StopVisit") return [];
	const visitIds = waitingTimers.flatMap(
		({ operation }) => (operation.variables.visitId as string | undefined) ?? [],
	);
	return [...new Set(visitIds)];
}

/** Queries the days of a timer write, and compares them with what the phone has tracked. */
export function timerCheck(
	storedWrite: StoredWrite,
	earlierResults: readonly ApolloLink.Result[],
): WriteCheck {
	const write = storedWrite as TimerWrite;
	// All waiting timer writes are merged together, since one may stop what another starts.
	const waitingTimers = storedWrites()
		.map(([, waitingWrite]) => waitingWrite)
		.filter(isWaitingTimer);
	const visitIds = visitsToQuery(write, waitingTimers, earlierResults);
	const { canViewJobs } = write.context;
	const dayQueries = daysToQuery(write, waitingTimers).map((activeOnDate) => ({
		query: TRACKED_DAY_QUERY,
		variables: { activeOnDate, currentUserOnly: true, canViewJobs },
	}));
	const visitQueries = visitIds.map((id) => ({ query: VISIT_EXISTS_QUERY, variables: { id } }));
	return {
		queries: [...dayQueries, ...visitQueries],
		interpret(...results: Partial<TrackedDayQuery & VisitExistsQuery>[]) {
			const nodes = results.flatMap(({ timeSheetEntries }) => timeSheetEntries?.nodes ?? []);
			// An entry that went past midnight is in the results of both days.
			const entries = [...new Map(nodes.map((entry) => [entry.id, entry])).values()];
			const deletedVisitIds = visitIds.filter(
				(id) => !results.some(({ visit }) => visit?.id === id),
			);
			// Time on a deleted visit was still worked. It counts as time outside visits.
			const activityOn = (visitId = OUTSIDE_VISITS) =>
				deletedVisitIds.includes(visitId) ? OUTSIDE_VISITS : visitId;
			const taps = waitingTimers
				.filter((timer) => !mayBePostponed(timer, entries))
				.flatMap((timer) => tapsOf(timer, activityOn));
			const [ownTap] = tapsOf(write, activityOn);
			return compareTimesheet({
				write,
				earlierResults,
				entries,
				taps,
				ownTap,
				spans: mergeTaps(entries, taps),
				activityOn,
				hasDeletedVisits: deletedVisitIds.length > 0,
			});
		},
	};
}
