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

type TimerEntry = { id: string; visit: object | null } | null | undefined;

/** Returns and logs why a visit's timer couldn't be started or stopped, if so. */
export function logTimerError(
	description: string,
	userErrors: readonly { message: string }[] = [],
	requestError?: Error,
): Error | undefined {
	const error = userErrors.length
		? new Error(userErrors.map(({ message }) => message).join(" | "))
		: requestError;
	if (!error) return undefined;
	const details = JSON.stringify({ type: "onError", message: error.message, source: "user" });
	recordError(`${description} ${details}`);
	return error;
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
	const getWriteContext = (objectType: OfflineObjectType, date: Date) =>
		timerWriteContext(objectType, date, writer);

	/** Logs a timer and records the position once the service has it, however late. */
	async function recordTimerChange(
		timersPromise: Promise<{ startedTimer?: TimerEntry; stoppedTimer?: TimerEntry }>,
		changedAt: Date,
		coordinatesPromise: Promise<Coordinates> = getCurrentLocation(),
	) {
		const wasOnline = isDeviceOnline();
		const safeCoordinatesPromise = coordinatesPromise.catch(() => undefined);
		// Rejects if the user signs out. The write then stays stored.
		const timers = await timersPromise.catch(() => undefined);
		if (!timers?.startedTimer && !timers?.stoppedTimer) return;
		recordLog(
			wasOnline
				? ONLINE_TIME_TRACKING_ENTRY_CREATED_LOG_MESSAGE
				: OFFLINE_TIME_TRACKING_ENTRY_CREATED_LOG_MESSAGE,
		);
		const coords = await safeCoordinatesPromise;
		if (coords && can("createWaypoint"))
			createWaypoints({ ...timers, coords, fetchedAt: changedAt });
	}

	return { writer, getWriteContext, recordTimerChange };
}
