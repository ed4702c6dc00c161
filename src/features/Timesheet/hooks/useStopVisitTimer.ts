import { updateCacheAfterVisitTimerStop } from "@/graphql/cache";
import { VISIT_TIMER_STOP } from "@/graphql/documents";
import type { VisitStopTimerMutation } from "@/graphql/documents/timeSheets.generated";
import { STOP_VISIT_OBJECT_TYPE, useRetryableMutation } from "@/graphql/offline";
import { randomUUID } from "@/platform/uuid";
import { useAccountContext } from "@/providers/Account";
import { isClockedIn } from "@/providers/SessionStore";
import { useEncodedUserId } from "@/providers/User";
import { recordError } from "@/utils/logging";
import { TEMP_TIMESHEET_PREFIX } from "../utils/createOptimisticClockOutResponse";
import type { TimesheetEntry } from "../utils/mapTimesheetEntries";
import { useTimerWrite } from "./useTimerWrite";

type Running = Pick<TimesheetEntry, "id" | "startAt" | "visitDurationTotal" | "approved" | "note">;

interface StopTimer {
	visitId: string;
	stopAt: Date;
	/** The entry that ends; without it nothing changes on screen until the service has answered. */
	currentTimeSheetEntry?: Running;
	onTimerStopped?: (isStopped: boolean, entryId?: string) => void;
}

/** What the service will probably answer: whoever is clocked in goes on with the time outside visits. */
function guess(
	{ id, startAt, visitDurationTotal, approved, note }: Running,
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

/** Stops a visit's timer. Like clocking out it works offline, and nobody waits for the service. */
export function useStopVisitTimer({
	userId: givenUserId,
	onError,
}: {
	/** The signed-in person's own when left out. */
	userId?: string;
	onError?: (error: Error) => void;
} = {}) {
	const ownUserId = useEncodedUserId();
	const userId = givenUserId ?? ownUserId ?? "";
	const timezone = useAccountContext().account.timezone.name;
	const { contextOf, finish } = useTimerWrite();
	const [sendStop, { loading, error }] = useRetryableMutation(VISIT_TIMER_STOP);

	function stopTimer({
		visitId,
		stopAt: stoppedAt,
		currentTimeSheetEntry,
		onTimerStopped,
	}: StopTimer) {
		const stopAt = stoppedAt.toISOString();
		const clockedIn = isClockedIn();
		const answer = sendStop({
			variables: { visitId, userId, stopAt, clockedIn },
			context: { ...contextOf(STOP_VISIT_OBJECT_TYPE, stoppedAt), visitId },
			errorPolicy: "all",
			optimisticResponse:
				currentTimeSheetEntry &&
				guess(currentTimeSheetEntry, { visitId, stopAt, userId, clockedIn }),
			update: (cache, mutationData) =>
				updateCacheAfterVisitTimerStop({ cache, timezone, mutationData }),
		});
		void finish(
			answer.then(({ data }) => data?.visitStopTimer ?? {}),
			stoppedAt,
		);
		answer.then(
			({ data, error: failure }) => {
				const { stoppedTimer, userErrors = [] } = data?.visitStopTimer ?? {};
				const messages = userErrors.map(({ message }) => message);
				const problem = messages.length ? new Error(messages.join(" | ")) : failure;
				if (problem) {
					recordError(problem, { write: "Stop a visit's timer" });
					onError?.(problem);
				}
				onTimerStopped?.(Boolean(stoppedTimer), stoppedTimer?.id);
			},
			// It waits on the phone until its owner signs in again.
			() => onTimerStopped?.(false),
		);
	}

	return { stopTimer, loading, error };
}
