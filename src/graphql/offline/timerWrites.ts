import type { ApolloClient } from "@apollo/client";
import type { Coordinates } from "@/platform/location";
import { randomUUID } from "@/platform/uuid";
import { buildTimerWaypoints } from "@/utils/geolocation";
import {
	createInMemoryCache,
	readVisit,
	updateCacheAfterVisitTimerStart,
	updateCacheAfterVisitTimerStop,
} from "../cache";
import { TIME_SHEET_ENTRY_CREATE_WAYPOINT } from "../documents/timeSheets";
import type {
	VisitStartTimerMutation,
	VisitStopTimerMutation,
} from "../documents/timeSheets.generated";
import {
	type OfflineObjectType,
	START_VISIT_OBJECT_TYPE,
	STOP_VISIT_OBJECT_TYPE,
	TIMER_MUTATION_SERIALIZATION_KEY,
} from "./objectTypes";

/*
 * What a visit's timer sends and shows at once, from a screen or from the phone in somebody's pocket.
 */

/** Begins the ids that the phone gives to time outside visits until the service has answered. */
export const TEMP_TIMESHEET_PREFIX = "temp-timesheet-";
const TEMP_ID_PREFIX = "temp-visit-timer-";

interface TimerWriter {
	/** The account's. */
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
	/** Encoded. */
	userId: string;
	writer: TimerWriter;
}

interface Start extends VisitTimerWrite {
	startAt: Date;
	/** Seconds that he has spent there before. */
	spent?: number;
}

export function visitTimerStart({ visitId, userId, writer, startAt: date, spent = 0 }: Start) {
	const startAt = date.toISOString();
	const visit = readVisit(createInMemoryCache(), visitId);
	return {
		variables: { visitId, userId, startAt },
		context: { ...timerWriteContext(START_VISIT_OBJECT_TYPE, date, writer), visitId, visit },
		errorPolicy: "all" as const,
		optimisticResponse: {
			visitStartTimer: {
				__typename: "VisitStartTimerPayload",
				userErrors: [],
				stoppedTimer: null,
				startedTimer: {
					__typename: "TimeSheetEntry",
					id: TEMP_ID_PREFIX + randomUUID(),
					approved: false,
					finalDuration: 0,
					note: null,
					startAt,
					ticking: true,
					visitDurationTotal: spent,
					user: { __typename: "User", id: userId },
					visit: null,
				},
			},
		} as unknown as VisitStartTimerMutation,
		update: (
			cache: Parameters<typeof updateCacheAfterVisitTimerStart>[0]["cache"],
			mutationData: { data?: VisitStartTimerMutation | null },
		) =>
			updateCacheAfterVisitTimerStart({
				cache,
				timezone: writer.timezone,
				visitId,
				mutationData,
				authenticatedUserId: userId,
			}),
	};
}

type Timers = Parameters<typeof buildTimerWaypoints>[0];

/** Records where somebody was when a clock began or ended. What fails is lost. */
export const sendTimerWaypoints = (
	client: ApolloClient,
	{ coords, fetchedAt, ...timers }: Timers & { coords: Coordinates; fetchedAt: Date },
) =>
	Promise.allSettled(
		buildTimerWaypoints(timers).map(({ timerId, actionType }) =>
			client.mutate({
				mutation: TIME_SHEET_ENTRY_CREATE_WAYPOINT,
				variables: {
					timeSheetEntryId: timerId,
					input: {
						lat: String(coords.latitude),
						lng: String(coords.longitude),
						accuracy: coords.accuracy ?? 0,
						actionType,
						fetchedAt: fetchedAt.toISOString(),
					},
				},
				fetchPolicy: "no-cache",
			}),
		),
	);

export interface RunningTimer {
	id: string;
	startAt: string;
	visitDurationTotal: number;
	approved: boolean;
	note?: string | null;
}

/** When a clock ends: one that began while the phone's clock was ahead can't end before that. */
export const clockEndOf = (running: { startAt: string } | undefined, now: Date): Date =>
	new Date(Math.max(+now, running ? Date.parse(running.startAt) : 0));

interface Stop extends VisitTimerWrite {
	stopAt: Date;
	/** The entry that ends; without it nothing changes on screen until the service has answered. */
	running?: RunningTimer;
	/** He goes on with the time outside visits. */
	clockedIn: boolean;
}

export function visitTimerStop({ visitId, userId, writer, stopAt: now, running, clockedIn }: Stop) {
	const date = clockEndOf(running, now);
	const stopAt = date.toISOString();
	const visit = readVisit(createInMemoryCache(), visitId);
	return {
		variables: { visitId, userId, stopAt, clockedIn },
		context: { ...timerWriteContext(STOP_VISIT_OBJECT_TYPE, date, writer), visitId, visit },
		errorPolicy: "all" as const,
		optimisticResponse: running && guessStop(running, { visitId, stopAt, userId, clockedIn }),
		update: (
			cache: Parameters<typeof updateCacheAfterVisitTimerStop>[0]["cache"],
			mutationData: { data?: VisitStopTimerMutation | null },
		) => updateCacheAfterVisitTimerStop({ cache, timezone: writer.timezone, mutationData }),
	};
}

/** What the service will probably answer: whoever is clocked in goes on with the time outside visits. */
function guessStop(
	{ id, startAt, visitDurationTotal, approved, note }: RunningTimer,
	{
		visitId,
		stopAt,
		userId,
		clockedIn,
	}: Record<"visitId" | "stopAt" | "userId", string> & {
		clockedIn: boolean;
	},
): VisitStopTimerMutation {
	const finalDuration = Math.max(0, Math.trunc((Date.parse(stopAt) - Date.parse(startAt)) / 1000));
	const own = { __typename: "TimeSheetEntry", approved, user: { __typename: "User", id: userId } };
	return {
		visitStopTimer: {
			__typename: "VisitStopTimerPayload",
			userErrors: [],
			stoppedTimer: {
				...own,
				id,
				startAt,
				endAt: stopAt,
				note,
				ticking: false,
				finalDuration,
				visitDurationTotal: visitDurationTotal + finalDuration,
				visit: { __typename: "Visit", id: visitId },
			},
			startedTimer: clockedIn
				? {
						...own,
						id: `${TEMP_TIMESHEET_PREFIX}${randomUUID()}`,
						startAt: stopAt,
						note: null,
						ticking: true,
						finalDuration: 0,
						visitDurationTotal: 0,
						visit: null,
					}
				: null,
		},
	} as unknown as VisitStopTimerMutation;
}
