import { AppState } from "react-native";
import { GEOLOCATION_TIMER_EVENT, recordEvent } from "@/utils/analytics";
import { decodedId } from "@/utils/encodedId";
import type { Crossing, TimerMode } from "./notices";

function describeVisits({ action, extras, visitId }: Crossing, timerId: string | undefined) {
	const direction = action.toLowerCase();
	if (extras.overlappingFences.length) return { action: `${direction} overlapping visits` };
	if (extras.hasMultipleVisits) return { action: `${direction} multi fence` };
	return {
		action: direction,
		time_sheet_id: timerId ? String(decodedId(timerId)) : "unknown_time_sheet_id",
		visit_id: String(decodedId(visitId)),
	};
}

interface CrossingOutcome {
	mode: TimerMode;
	/** What has happened, in words. */
	outcome: string;
	/** The timer that was started or stopped. */
	timerId?: string;
}

/** Reports to the analytics what an arrival or a departure has led to. */
export function recordCrossing(
	crossing: Crossing,
	{ mode, outcome, timerId }: CrossingOutcome,
): void {
	const { latitude, longitude } = crossing;
	recordEvent({
		name: GEOLOCATION_TIMER_EVENT,
		customAttributes: {
			source: "geofences_monitoring",
			mode,
			geo_event_lat: String(latitude),
			geo_event_long: String(longitude),
			app_in_focus: String(AppState.currentState === "active"),
			results: outcome,
			...describeVisits(crossing, timerId),
		},
		sendToAmplitude: true,
	});
}
