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

export interface Tracking {
	accuracy: GeolocationAccuracy;
	/** The distance between two readings, in metres. */
	distance: number;
	/** Android's notification while it tracks the location. */
	title: string;
	text: string;
	/** The notification channel's name in the phone's settings. */
	channelName: string;
}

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
	/**
	 * Starts a check every quarter of an hour, and on Android closer tracking. Only possible while the app is in
	 * the foreground.
	 */
	track(tracking: Tracking): Promise<void>;
	/** Stops watching, tracking and checks, even without the permission. */
	stop(): Promise<void>;
}
