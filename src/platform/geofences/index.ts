import type { Geofences } from "./types";

/** The phone's watch over places comes with the location timers. */
export const geofences: Geofences = {
	onHeadlessEvent: () => undefined,
};

export type { GeofenceParams } from "./types";
