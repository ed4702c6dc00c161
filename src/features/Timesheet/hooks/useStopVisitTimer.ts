import { VISIT_TIMER_STOP } from "@/graphql/documents";
import { useRetryableMutation } from "@/graphql/offline";
import { type RunningTimer, visitTimerStopOptions } from "@/graphql/submit";
import { readClockState } from "@/providers/SessionStore";
import { useEncodedUserId } from "@/providers/User";
import { logTimerError, useTimerWrite } from "./useTimerWrite";

interface StopTimer {
	visitId: string;
	stopAt: Date;
	/** The entry that ends. Without it, the screen only changes when the service has answered. */
	currentTimeSheetEntry?: RunningTimer;
	onTimerStopped?: (isStopped: boolean, entryId?: string) => void;
}

interface StopVisitTimerOptions {
	/** Defaults to the signed-in user. */
	userId?: string;
	onError?: (error: Error) => void;
}

/** Stops a visit's timer. It works offline, and doesn't wait for the service. */
export function useStopVisitTimer(options: StopVisitTimerOptions = {}) {
	const signedInUserId = useEncodedUserId();
	const userId = options.userId ?? signedInUserId ?? "";
	const { writer, recordTimerChange } = useTimerWrite();
	const [sendStop, { loading, error }] = useRetryableMutation(VISIT_TIMER_STOP);

	function stopTimer({ visitId, stopAt, currentTimeSheetEntry, onTimerStopped }: StopTimer) {
		const resultPromise = sendStop(
			visitTimerStopOptions({
				visitId,
				userId,
				writer,
				stopAt,
				running: currentTimeSheetEntry,
				...readClockState(),
			}),
		);
		const timersPromise = resultPromise.then(({ data }) => data?.visitStopTimer ?? {});
		void recordTimerChange(timersPromise, stopAt);
		resultPromise.then(
			({ data, error: requestError }) => {
				const { stoppedTimer, userErrors } = data?.visitStopTimer ?? {};
				const stopError = logTimerError("Error stopping Visit timer", userErrors, requestError);
				if (stopError) options.onError?.(stopError);
				onTimerStopped?.(Boolean(stoppedTimer), stoppedTimer?.id);
			},
			// Cancelled by a logout. The write stays stored until its owner signs in again.
			() => onTimerStopped?.(false),
		);
	}

	return { stopTimer, loading, error };
}
