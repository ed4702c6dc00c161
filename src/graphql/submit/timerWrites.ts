import type { ApolloCache } from "@apollo/client";
import { randomUUID } from "@/platform/uuid";
import { getDayKey } from "@/utils/format";
import {
	createInMemoryCache,
	findRunningEntry,
	readVisit,
	secondsBetween,
	updateCacheAfterVisitTimerStart,
	updateCacheAfterVisitTimerStop,
} from "../cache";
import type {
	VisitStartTimerMutation,
	VisitStopTimerMutation,
} from "../documents/timeSheets.generated";
import {
	type OfflineObjectType,
	type ShownTimer,
	START_VISIT_OBJECT_TYPE,
	STOP_VISIT_OBJECT_TYPE,
	TIMER_MUTATION_SERIALIZATION_KEY,
} from "../offline/objectTypes";

/* Options for the mutations of visit timers, for screens and for location timers in the background. */

/** Prefix of the temporary ids of time entries without a visit, until the service has answered. */
const TEMP_TIMESHEET_PREFIX = "temp-timesheet-";

/** The optimistic response's time entry. */
export const optimisticEntry = <T extends object>(userId: string | undefined, knownFields: T) => ({
	__typename: "TimeSheetEntry",
	id: TEMP_TIMESHEET_PREFIX + randomUUID(),
	approved: false,
	finalDuration: 0,
	note: null,
	ticking: true,
	visitDurationTotal: 0,
	visit: null,
	job: null,
	user: { __typename: "User", id: userId ?? "" },
	...knownFields,
});

interface TimerWriter {
	/** The account's time zone. */
	timezone: string;
	canManageTimers: boolean;
	canViewJobs: boolean;
}

export const timerWriteContext = (
	objectType: OfflineObjectType,
	date: Date,
	{ timezone, canManageTimers, canViewJobs }: TimerWriter,
) => ({
	serializationKey: TIMER_MUTATION_SERIALIZATION_KEY,
	objectType,
	tempObjectCreatedAt: date.toISOString(),
	timezone,
	canManageTimers,
	canViewJobs,
});

interface VisitTimerWrite {
	visitId: string;
	/** The encoded id. */
	userId: string;
	writer: TimerWriter;
}

interface VisitTimerStart extends VisitTimerWrite {
	startAt: Date;
	/** How many seconds the user has spent on this visit before. */
	spent?: number;
	/** The phone starts the timer at the visit's place. The user may have done so already. */
	isAutomatic?: boolean;
}

export function visitTimerStartOptions({
	visitId,
	userId,
	writer,
	startAt: startDate,
	spent = 0,
	isAutomatic,
}: VisitTimerStart) {
	const startAt = startDate.toISOString();
	const { timezone } = writer;
	const cache = createInMemoryCache();
	const visit = readVisit(cache, visitId);
	const runningEntry = findRunningEntry({ cache, timezone }, startAt);
	// A timer from an earlier day was forgotten: nobody worked all night.
	const isOfToday =
		runningEntry && getDayKey(timezone, runningEntry.startAt) === getDayKey(timezone, startAt);
	const shownTimer: ShownTimer | undefined = isOfToday
		? { startAt: runningEntry.startAt, visit: runningEntry.visit && { id: runningEntry.visit.id } }
		: undefined;
	return {
		variables: { visitId, userId, startAt },
		context: {
			...timerWriteContext(START_VISIT_OBJECT_TYPE, startDate, writer),
			visitId,
			visit,
			shown: shownTimer,
			isAutomatic,
		},
		errorPolicy: "all" as const,
		// Asserted, since the generated types lack `__typename`, which the cache needs.
		optimisticResponse: {
			visitStartTimer: {
				__typename: "VisitStartTimerPayload",
				userErrors: [],
				stoppedTimer: null,
				startedTimer: optimisticEntry(userId, {
					id: `temp-visit-timer-${randomUUID()}`,
					startAt,
					visitDurationTotal: spent,
					// A timer that the user has started already runs on.
					...(isAutomatic && runningEntry?.visit?.id === visitId && runningEntry),
				}),
			},
		} as VisitStartTimerMutation,
		update: (cache: ApolloCache, mutationData: { data?: VisitStartTimerMutation | null }) =>
			updateCacheAfterVisitTimerStart({
				cache,
				timezone: writer.timezone,
				visitId,
				mutationData,
				authenticatedUserId: userId,
			}),
	};
}

export interface RunningTimer {
	id: string;
	startAt: string;
	visitDurationTotal: number;
	approved: boolean;
	note?: string | null;
}

/**
 * The end time of a timer. It must be after the start, which lies in the future if the phone's clock was
 * ahead. Some services round the start down to a whole second. Such a timer ends at least a second later.
 */
export function timerEndOf(running: { startAt: string } | undefined, now: Date): Date {
	if (!running) return now;
	const startMs = Date.parse(running.startAt);
	const mayBeRounded = startMs % 1000 === 0;
	if (+now > startMs && !mayBeRounded) return now;
	return new Date(Math.max(+now, startMs + 1000));
}

interface VisitTimerStop extends VisitTimerWrite {
	stopAt: Date;
	/** The entry that ends. Without it there is no optimistic response. */
	running?: RunningTimer;
	/** Whether the user is clocked in, so that time outside visits is tracked from now on. */
	clockedIn: boolean;
	/** When the user last clocked out on this phone, in milliseconds. */
	clockedOutAt?: number;
}

export function visitTimerStopOptions({
	visitId,
	userId,
	writer,
	stopAt: requestedEnd,
	running,
	clockedIn,
	clockedOutAt,
}: VisitTimerStop) {
	const stopDate = timerEndOf(running, requestedEnd);
	const stopAt = stopDate.toISOString();
	const visit = readVisit(createInMemoryCache(), visitId);
	const finalDuration = secondsBetween(running?.startAt ?? stopAt, stopAt);
	const optimisticResponse = running && {
		visitStopTimer: {
			__typename: "VisitStopTimerPayload",
			userErrors: [],
			stoppedTimer: optimisticEntry(userId, {
				...running,
				endAt: stopAt,
				ticking: false,
				finalDuration,
				visitDurationTotal: running.visitDurationTotal + finalDuration,
				visit: { __typename: "Visit", id: visitId },
			}),
			startedTimer: clockedIn ? optimisticEntry(userId, { startAt: stopAt }) : null,
		},
	};
	return {
		variables: { visitId, userId, stopAt, clockedIn },
		context: {
			...timerWriteContext(STOP_VISIT_OBJECT_TYPE, stopDate, writer),
			visitId,
			visit,
			clockedOutAt,
		},
		errorPolicy: "all" as const,
		// Asserted for the same reason as above.
		optimisticResponse: optimisticResponse as VisitStopTimerMutation | undefined,
		update: (cache: ApolloCache, mutationData: { data?: VisitStopTimerMutation | null }) =>
			updateCacheAfterVisitTimerStop({ cache, timezone: writer.timezone, mutationData }),
	};
}
