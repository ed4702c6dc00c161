import { outside } from "../outside";
import type { Geofences } from "./types";

declare module "../outside" {
	interface News {
		/** What the phone would start the script for. */
		"headless event": { name: string; params: unknown };
	}
}

export const geofences: Geofences = {
	onHeadlessEvent: (handler) => void outside.listen("headless event", handler),
};

export type { GeofenceParams } from "./types";
