import { VISIT_TIMER_STOP } from "@/graphql/documents";
import { useRetryableMutation } from "@/graphql/offline";
import { type RunningTimer, visitTimerStopOptions } from "@/graphql/submit";
import { readClockState } from "@/providers/SessionStore";
import { useEncodedUserId } from "@/providers/User";
import { noteTimerFailure, useTimerWrite } from "./useTimerWrite";

interface StopTimer {
	visitId: string;
	stopAt: Date;
	/** The entry that ends. Without it, the screen only changes when the service has answered. */
	currentTimeSheetEntry?: RunningTimer;
	onTimerStopped?: (isStopped: boolean, entryId?: string) => void;
}

/** Stops a visit's timer. It works offline, and doesn't wait for the service. */
export function useStopVisitTimer({
	userId: givenUserId,
	onError,
}: {
	/** Defaults to the signed-in user. */
	userId?: string;
	onError?: (error: Error) => void;
} = {}) {
	const ownUserId = useEncodedUserId();
	const userId = givenUserId ?? ownUserId ?? "";
	const { writer, finish } = useTimerWrite();
	const [sendStop, { loading, error }] = useRetryableMutation(VISIT_TIMER_STOP);

	function stopTimer({
		visitId,
		stopAt: stoppedAt,
		currentTimeSheetEntry,
		onTimerStopped,
	}: StopTimer) {
		const answer = sendStop(
			visitTimerStopOptions({
				visitId,
				userId,
				writer,
				stopAt: stoppedAt,
				running: currentTimeSheetEntry,
				...readClockState(),
			}),
		);
		void finish(
			answer.then(({ data }) => data?.visitStopTimer ?? {}),
			stoppedAt,
		);
		answer.then(
			({ data, error: failure }) => {
				const { stoppedTimer, userErrors } = data?.visitStopTimer ?? {};
				const problem = noteTimerFailure("Error stopping Visit timer", userErrors, failure);
				if (problem) onError?.(problem);
				onTimerStopped?.(Boolean(stoppedTimer), stoppedTimer?.id);
			},
			// Cancelled by a logout. The write stays stored until its owner signs in again.
			() => onTimerStopped?.(false),
		);
	}

	return { stopTimer, loading, error };
}
