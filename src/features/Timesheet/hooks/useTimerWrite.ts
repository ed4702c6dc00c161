import {
	OFFLINE_TIME_TRACKING_ENTRY_CREATED_LOG_MESSAGE,
	ONLINE_TIME_TRACKING_ENTRY_CREATED_LOG_MESSAGE,
} from "@/graphql/documents";
import type { OfflineObjectType } from "@/graphql/offline";
import { timerWriteContext } from "@/graphql/submit";
import { useLocation } from "@/hooks/useLocation";
import type { Coordinates } from "@/platform/location";
import { useAccountContext } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { recordError, recordLog } from "@/utils/logging";
import { isDeviceOnline } from "@/utils/network";
import { useTimeSheetWaypointMutation } from "./useTimeSheetWaypointMutation";

type Entry = { id: string; visit: object | null } | null | undefined;

/** Returns and logs why a visit's timer couldn't be started or stopped, if so. */
export function noteTimerFailure(
	text: string,
	userErrors: readonly { message: string }[] = [],
	failure?: Error,
): Error | undefined {
	const problem = userErrors.length
		? new Error(userErrors.map(({ message }) => message).join(" | "))
		: failure;
	if (problem)
		recordError(
			`${text} ${JSON.stringify({ type: "onError", message: problem.message, source: "user" })}`,
		);
	return problem;
}

/** The shared steps of clocking in and out and of visit timers, before and after sending. */
export function useTimerWrite() {
	const { can } = useAuthorize();
	const timezone = useAccountContext().account.timezone.name;
	const { getCurrentLocation } = useLocation();
	const { createWaypoints } = useTimeSheetWaypointMutation();

	const writer = {
		timezone,
		canManageTimers: can("manageTimer"),
		canViewJobs: can("viewJobs"),
	};
	const contextOf = (objectType: OfflineObjectType, date: Date) =>
		timerWriteContext(objectType, date, writer);

	/** Logs a timer and records the position once the service has it, however late. */
	async function finish(
		answer: Promise<{ startedTimer?: Entry; stoppedTimer?: Entry }>,
		fetchedAt: Date,
		position: Promise<Coordinates> = getCurrentLocation(),
	) {
		const wasOnline = isDeviceOnline();
		const coordinates = position.catch(() => undefined);
		// Rejects if the user signs out. The write then stays stored.
		const timers = await answer.catch(() => undefined);
		if (!timers?.startedTimer && !timers?.stoppedTimer) return;
		recordLog(
			wasOnline
				? ONLINE_TIME_TRACKING_ENTRY_CREATED_LOG_MESSAGE
				: OFFLINE_TIME_TRACKING_ENTRY_CREATED_LOG_MESSAGE,
		);
		const coords = await coordinates;
		if (coords && can("createWaypoint")) createWaypoints({ ...timers, coords, fetchedAt });
	}

	return { writer, contextOf, finish };
}
