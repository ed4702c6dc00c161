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

/** Why a visit's timer was neither started nor stopped, if so. The log has it too. */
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

/** What clocking in and out and the visits' timers have in common, before and after they are sent. */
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

	/** What follows once the service has the write, however late. */
	async function finish(
		answer: Promise<{ startedTimer?: Entry; stoppedTimer?: Entry }>,
		fetchedAt: Date,
		position: Promise<Coordinates> = getCurrentLocation(),
	) {
		const wasOnline = isDeviceOnline();
		const coordinates = position.catch(() => undefined);
		// It rejects when its owner signs out, and then waits for him.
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
