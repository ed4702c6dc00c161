export interface Region {
	identifier: string;
	latitude: number;
	longitude: number;
	/** Metres. */
	radius: number;
}

export type GeofenceEvent =
	/** The phone is inside or outside a place. Sent after each crossing, and for every place when the list changes. */
	| { name: "geofence"; action: "ENTER" | "EXIT"; identifier: string }
	/** The phone has stopped watching, mostly because its location was switched off. Android then forgets the list. */
	| { name: "lost" }
	/** A periodic check, at times that the phone chooses. */
	| { name: "check" };

/** The accuracy of location readings; the levels differ between phones. */
export type GeolocationAccuracy = "Navigation" | "High" | "Medium" | "Low" | "VeryLow" | "Lowest";

export interface Geofences {
	/** How many places a phone can watch. */
	limit: number;
	/**
	 * Sets the handler of the phone's events, also of those for which the phone starts the script in the
	 * background. The phone lets the script run until the handler's promise settles. Call it once, while the
	 * script starts: an event without a handler ends the watch for good.
	 */
	onEvent(handler: (event: GeofenceEvent) => Promise<void>): void;
	/** Replaces all watched places. */
	watch(regions: readonly Region[]): Promise<void>;
	/** Starts a check every quarter of an hour. */
	startChecks(): Promise<void>;
	/** Stops watching and checks, even without the permission. */
	stop(): Promise<void>;
}
