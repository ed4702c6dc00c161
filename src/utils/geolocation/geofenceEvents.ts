import type { GeofenceParams } from "@/platform/geofences";

export interface GeofenceEvent {
	action: "ENTER" | "EXIT";
	identifier: string;
	latitude: number;
	longitude: number;
	accuracy: number;
	extras?: Record<string, unknown>;
	timestamp: string;
}

export function buildGeofenceEventInfo(params: GeofenceParams): GeofenceEvent {
	const { action, identifier, extras, timestamp, location } = params;
	const { latitude, longitude, accuracy } = location.coords;
	return { action, identifier, latitude, longitude, accuracy, extras, timestamp };
}

/** Starts, stops or reminds about visit timers; the location timers fill it. */
export async function handleGeofenceEvent(_event: GeofenceEvent): Promise<void> {}
