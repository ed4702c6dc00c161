import { type ApolloLink, gql } from "@apollo/client";
import { eachDayOfInterval, subHours } from "date-fns";
import { memoizedStartOfDayISOString, toPresentableDate } from "@/utils/format";
import { rightNow } from "@/utils/network";
import { getAccountPermissions, getUserPermissions } from "@/utils/permissions";
import { DayEntryFragment } from "../documents/timeSheets";
import type { CheckResult, WriteCheck } from "./checkWrite";
import {
	clockedInSince,
	endOf,
	isLongEnough,
	isPickedEndTime,
	isPickedTime,
	latestTimeOf,
	mergeTaps,
	nextCalls,
	type Span,
	spanAt,
	type Tap,
	type Times,
} from "./mergeTaps";
import { type Clock, isTimer, type ShownTimer, type VisitTimer } from "./objectTypes";
import { decisionReasonIn, resendDecisionReason } from "./refusalOf";
import { type StoredWrite, storedWrites } from "./storedWrites";
import type {
	TrackedDayDocument,
	TrackedDayQuery,
	VisitExistsDocument,
	VisitExistsQuery,
} from "./timerCheck.generated";

/** Has all fields of `TIMESHEET_ENTRIES_QUERY`, since the answer also updates the screens. */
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
type Entry = TrackedDayQuery["timeSheetEntries"]["nodes"][number];

const VISIT_EXISTS_QUERY: VisitExistsDocument = gql`
	query VisitExists($id: EncodedId!) {
		visit(id: $id) {
			id
		}
	}
`;

/** Tolerance, since the clocks of the service and the phone may differ by seconds. */
const CLOCK_TOLERANCE_MS = 60_000;

type TimerWrite = StoredWrite & { context: Clock | VisitTimer };
const isWaitingTimer = (write: StoredWrite): write is TimerWrite =>
	!write.refusal && isTimer(write.context);

/** The field of each type's mutation. */
const MUTATION_FIELDS = {
	ClockIn: "timeSheetClockIn",
	ClockOut: "timeSheetClockOut",
	StartVisit: "visitStartTimer",
	StopVisit: "visitStopTimer",
} satisfies Record<TimerWrite["context"]["objectType"], string>;

/** Builds the write's answer from the queried entries that it started and stopped. */
function buildMutationResult(entries: readonly Entry[], { context }: TimerWrite) {
	const tappedAt = Date.parse(context.tempObjectCreatedAt);
	const isAtTap = (other: number) => Math.abs(other - tappedAt) <= 1000;
	const withJob = (entry?: Entry) => (entry ? { ...entry, job: entry.job ?? null } : null);
	const startedTimer = withJob(entries.find(({ startAt }) => isAtTap(Date.parse(startAt))));
	// Leaving a place may stop several visits at the same moment, of which only one was running.
	const isOfSameVisit = ({ visit }: Entry) =>
		context.objectType !== "StopVisit" || visit?.id === context.visitId;
	const stoppedTimer = withJob(
		entries.find((entry) => !entry.ticking && isAtTap(endOf(entry)) && isOfSameVisit(entry)),
	);
	const timeSheetEntry = context.objectType === "ClockIn" ? startedTimer : stoppedTimer;
	return mutationPayload(MUTATION_FIELDS[context.objectType], {
		startedTimer,
		stoppedTimer,
		timeSheetEntry,
	});
}
export const mutationPayload = (field: string, members: object) => ({
	[field]: { __typename: `${field}Payload`, userErrors: [], ...members },
});

/** The running timer that the phone showed before this tap. */
const timerShownBefore = ({ context, optimisticResponse }: TimerWrite): ShownTimer | null => {
	if ("shown" in context && context.shown) return context.shown;
	const [optimisticPayload] = Object.values(optimisticResponse ?? {}) as Record<
		string,
		ShownTimer | null
	>[];
	return optimisticPayload?.stoppedTimer ?? optimisticPayload?.timeSheetEntry ?? null;
};

const isStartWrite = ({ context }: TimerWrite) => /^(ClockIn|StartVisit)$/.test(context.objectType);

/** Converts a write to taps for `placeTaps`. */
function tapsOf(write: TimerWrite, activityOn: (visitId?: string) => string): [Tap, ...Tap[]] {
	const { context, operation } = write;
	const { visitId, clockedIn } = operation.variables as { visitId?: string; clockedIn?: boolean };
	const { tempObjectCreatedAt, until, tracked } = context;
	const tappedAt = Date.parse(tempObjectCreatedAt);
	const startsTimer = isStartWrite(write);
	const shownTimer = timerShownBefore(write);
	const state = activityOn(tracked ?? (startsTimer ? visitId : shownTimer?.visit?.id));
	const startTap = {
		at: tappedAt,
		state,
		isAutomatic: "isAutomatic" in context && context.isAutomatic,
	};
	// If there is a later stop, that one decides whether the user is still clocked in.
	const isLastStop =
		!until || !storedWrites().some(([, one]) => `${one.operation.variables.stopAt ?? ""}` > until);
	// The phone knew that the user was clocked in when this timer started. A clock-out would have stopped the timer.
	const clockedInAt = clockedIn && shownTimer ? Date.parse(shownTimer.startAt) : 0;
	const mark = isLastStop && clockedIn !== undefined ? clockedInAt : undefined;
	const clockedOutAt = "clockedOutAt" in context ? context.clockedOutAt : undefined;
	const stopTap = {
		state: null,
		mark,
		clockedOutAt,
		ends: startsTimer ? state : visitId && activityOn(visitId),
	};
	if (!until) return [startsTimer ? startTap : { at: tappedAt, ...stopTap }];
	// Missing hours that the user wants to add. They end early, since another entry may start at that moment.
	return [
		{ ...startTap, ends: null },
		{ at: Date.parse(until) - 0.5, ...stopTap },
	];
}

/** Whether this start may have arrived, and been moved to a later time by the office. */
const mayBePostponed = (write: TimerWrite, entries: readonly Entry[]): boolean =>
	isStartWrite(write) &&
	resendDecisionReason(write) !== undefined &&
	entries.some(
		({ startAt }) => startAt > write.context.tempObjectCreatedAt && isPickedTime(startAt),
	);

type MissingHours = Times & Partial<Pick<Span, "state">>;

/** Asks whether these missing hours were worked. Undefined if they are too short or the user is already asked. */
function askAboutHours(
	{ context }: TimerWrite,
	hours: MissingHours | undefined,
): CheckResult | undefined {
	if (!hours || !isLongEnough(hours)) return;
	const tempObjectCreatedAt = new Date(hours.start).toISOString();
	const until = Number.isFinite(hours.end)
		? new Date(Math.min(hours.end, +rightNow())).toISOString()
		: undefined;
	const isAlreadyAsked = storedWrites().some(
		([, { refusal, context }]) =>
			decisionReasonIn(refusal?.messages) && context.tempObjectCreatedAt === tempObjectCreatedAt,
	);
	const tracked = hours.state ?? undefined;
	return isAlreadyAsked
		? undefined
		: { doubt: "HOURS_MISSING", change: { ...context, tempObjectCreatedAt, until, tracked } };
}

/**
 * Compares a timer write with the service's entries. Each tap counts at its own time, however late it arrives:
 * `placeTaps` merges the taps with the entries. The user is asked in two cases:
 *
 * - A start may have arrived, and the office may have moved it to a later time.
 * - The phone showed a timer as running that had been stopped elsewhere, or that had to give way to hours that the
 *   office has entered. The user may have gone home then.
 */
export function timerCheck(
	write: StoredWrite,
	earlierResults: readonly ApolloLink.Result[],
): WriteCheck {
	const timerWrite = write as TimerWrite;
	const { timezone, canViewJobs, until, tempObjectCreatedAt } = timerWrite.context;
	const { variables } = timerWrite.operation;
	/** Whether the write is the original tap, and not a question about missing hours. */
	const isOriginal = !until && Object.values(variables).includes(tempObjectCreatedAt);
	// All waiting timer writes are placed together, since one may stop what another starts.
	const waitingTimers = storedWrites().flatMap(([, one]) => (isWaitingTimer(one) ? [one] : []));
	const [firstTapAt = tempObjectCreatedAt] = waitingTimers
		.map(({ context }) => context.tempObjectCreatedAt)
		.sort();
	const shownTimer = timerShownBefore(timerWrite);
	const accountDayOf = toPresentableDate(timezone);
	// A shift may have begun the evening before, and with it the clock-in.
	const recentDays = eachDayOfInterval({
		start: accountDayOf(subHours(firstTapAt, 12)),
		end: accountDayOf(rightNow()),
	});
	// The timer that is to be stopped may have started on an earlier day.
	const days = new Set(
		[accountDayOf(shownTimer?.startAt ?? firstTapAt), ...recentDays].map((day) =>
			memoizedStartOfDayISOString(timezone, day),
		),
	);
	// Visits that may have been deleted. Checked after a refusal, and before a visit's timer is stopped.
	const visitIdsToCheck =
		earlierResults.length || timerWrite.context.objectType === "StopVisit"
			? new Set(
					waitingTimers.flatMap(({ operation }) => (operation.variables.visitId ?? []) as string),
				)
			: [];
	return {
		questions: [
			...[...days].map((activeOnDate) => ({
				query: TRACKED_DAY_QUERY,
				variables: { activeOnDate, currentUserOnly: true, canViewJobs },
			})),
			...[...visitIdsToCheck].map((id) => ({ query: VISIT_EXISTS_QUERY, variables: { id } })),
		],
		read(...answers: Partial<TrackedDayQuery & VisitExistsQuery>[]) {
			const nodes = answers.flatMap(({ timeSheetEntries }) => timeSheetEntries?.nodes ?? []);
			// An entry that went past midnight is in the results of both days.
			const entries = [...new Map(nodes.map((entry) => [entry.id, entry])).values()];
			const deletedVisitIds = [...visitIdsToCheck].filter(
				(id) => !answers.some(({ visit }) => visit?.id === id),
			);
			// Time on a deleted visit was still worked. It counts as time outside visits.
			const activityOn = (visitId = "") => (deletedVisitIds.includes(visitId) ? "" : visitId);

			const arrived = { answer: buildMutationResult(entries, timerWrite) };
			const taps = waitingTimers.flatMap((one) =>
				mayBePostponed(one, entries) ? [] : tapsOf(one, activityOn),
			);
			const [ownTap] = tapsOf(timerWrite, activityOn);
			const findNewSpan = (spans: Span[], at = ownTap.at) =>
				spans.find(({ start, entry }) => !entry && start === at);
			const askAboutTimeFrom = ({ at, state }: Tap) =>
				askAboutHours(
					timerWrite,
					findNewSpan(mergeTaps(entries, [{ at, state, ends: null }, ...taps]), at),
				) ?? arrived;
			if (mayBePostponed(timerWrite, entries)) return askAboutTimeFrom(ownTap);
			// The service refuses a timer's start within hours that were entered ahead. The write is sent to get that
			// refusal.
			const now = +rightNow();
			const isWithinFutureEntry = entries.some(
				(entry) =>
					!entry.ticking &&
					Date.parse(entry.startAt) <= ownTap.at &&
					endOf(entry) > now + CLOCK_TOLERANCE_MS,
			);
			if (isWithinFutureEntry) return {};

			const spans = mergeTaps(entries, taps);
			const ownSpan = findNewSpan(spans);
			/** The hours that the phone showed as tracked until this tap, or shows since, and that the service lacks. */
			const findMissingHours = (): MissingHours | undefined => {
				if (!isOriginal || (timerWrite.sending && !earlierResults.length)) return;
				const trackedSpans = spans.filter(({ state }) => state !== null);
				const latestEnd = (some: Span[]) => Math.max(0, ...some.map(({ end }) => end));
				if (shownTimer) {
					const previousEnd = latestEnd(trackedSpans.filter(({ start }) => start < ownTap.at));
					const start = Math.max(Date.parse(shownTimer.startAt), previousEnd);
					const gap = { start, end: ownTap.at, state: activityOn(shownTimer.visit?.id) };
					if (isLongEnough(gap)) return gap;
				}
				const state = variables.clockedIn ? "" : ownTap.state;
				const end = latestEnd(trackedSpans);
				const isLatest = taps.every(({ at }) => at <= ownTap.at);
				if (state === null || !isLatest || end <= ownTap.at || end > now || !isPickedEndTime(end))
					return;
				// A second later, since an entry that begins at a whole minute looks as if somebody had entered it.
				return { start: end + 1000, end: Number.POSITIVE_INFINITY, state };
			};
			const missingHours = findMissingHours();
			// If a clock-in arrives late, another phone didn't know of it. A visit that was stopped there left no time
			// outside visits running, so the user is asked about the time since.
			const askAboutTimeAfter = () => {
				// Late: not sent yet, or replaced by corrections, which leave a text in `before`.
				const isLate = !timerWrite.sending || typeof timerWrite.sending.before === "string";
				const wasClockedIn = isOriginal && clockedInSince(ownTap.at - CLOCK_TOLERANCE_MS, spans);
				if (timerWrite.context.objectType !== "ClockIn" || !isLate || wasClockedIn) return arrived;
				const clockInEnd = Date.parse(until ?? tempObjectCreatedAt);
				// Time outside visits may start with this clock-in, or with another tap on this phone, such as a visit's
				// stop.
				const startedOnThisPhone = (since: number) =>
					taps.some(({ at }) => Math.abs(since - at) < 3000);
				const lastSpan = spans.find(
					({ end }) =>
						end > clockInEnd &&
						!isPickedEndTime(end) &&
						!spanAt(end + 3000, spans) &&
						startedOnThisPhone(clockedInSince(end, spans)),
				);
				return lastSpan ? askAboutTimeFrom({ at: lastSpan.end, state: "" }) : arrived;
			};
			const finishOrAsk = () => askAboutHours(timerWrite, missingHours) ?? askAboutTimeAfter();
			if (!ownSpan) return finishOrAsk();

			// If the tap is later than all of the service's entries, the write is sent unchanged.
			const runningEntry = entries.find(({ ticking }) => ticking);
			const isFirstNewSpan = spans.find(({ entry }) => !entry) === ownSpan;
			const isLatestTap =
				isFirstNewSpan &&
				ownTap.at >= latestTimeOf(entries) &&
				ownSpan.state !== runningEntry?.visit?.id;
			const isUnchangedTap = isOriginal && variables.clockedIn !== (ownSpan.state === null);
			if (isLatestTap && isUnchangedTap && !deletedVisitIds.length && !missingHours) return {};
			const sentTexts = JSON.stringify([earlierResults, timerWrite.sending?.before]);
			// If there was no answer, entries are recognised by their start times, which some services round to whole
			// seconds.
			const wasAddedByApp = ({ id, startAt }: Pick<Entry, "id" | "startAt">) =>
				sentTexts.includes(id) ||
				(!earlierResults.length && sentTexts.includes(startAt.replace(/(\.000)?Z$/, "")));
			const { calls, isEdit } = nextCalls(entries, spans, wasAddedByApp);
			if (!calls.length) return finishOrAsk();
			// The service can't start a timer before another entry's end, so the running one couldn't be started again.
			const earliestStart = runningEntry ? latestTimeOf(entries) : now + CLOCK_TOLERANCE_MS;
			const canRestartTimer = entries.every(
				(entry) => entry.ticking || endOf(entry) <= earliestStart,
			);
			const { canEditTimers } = getUserPermissions(getAccountPermissions());
			if (!isEdit || (canRestartTimer && canEditTimers)) return { calls };
			return isStartWrite(timerWrite) ? askAboutTimeFrom(ownTap) : arrived;
		},
	};
}
