import { TimeSheetWaypointAction } from "@/graphql/enums";

interface Timer {
	id: string;
	visit?: object | null;
}

interface TimerWaypoint {
	timerId: string;
	actionType: TimeSheetWaypointAction;
}

/** The positions to record after a timer has changed; the started timer comes first. */
export function buildTimerWaypoints({
	startedTimer,
	stoppedTimer,
}: {
	startedTimer?: Timer | null;
	stoppedTimer?: Timer | null;
}): TimerWaypoint[] {
	const waypoints: TimerWaypoint[] = [];
	if (startedTimer)
		waypoints.push({
			timerId: startedTimer.id,
			actionType: startedTimer.visit
				? TimeSheetWaypointAction.START_TIMER
				: TimeSheetWaypointAction.CLOCK_IN,
		});
	if (stoppedTimer)
		waypoints.push({
			timerId: stoppedTimer.id,
			actionType: stoppedTimer.visit
				? TimeSheetWaypointAction.STOP_TIMER
				: TimeSheetWaypointAction.CLOCK_OUT,
		});
	return waypoints;
}
