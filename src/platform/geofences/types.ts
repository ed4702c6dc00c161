export interface Region {
	identifier: string;
	latitude: number;
	longitude: number;
	/** Metres. */
	radius: number;
}

export type GeofenceEvent =
	/** The phone is inside or outside a place: after a crossing, and for every place whenever it gets a list. */
	| { name: "geofence"; action: "ENTER" | "EXIT"; identifier: string }
	/** It can't watch any more, mostly since somebody has switched its location off; Android then forgets the list. */
	| { name: "lost" }
	/** From time to time, when the phone sees fit. */
	| { name: "check" };

/** How closely the phone looks where it is; the levels differ between phones. */
export type GeolocationAccuracy = "Navigation" | "High" | "Medium" | "Low" | "VeryLow" | "Lowest";

export interface Tracking {
	accuracy: GeolocationAccuracy;
	/** Metres between two looks. */
	distance: number;
	/** What Android shows for as long as it looks. */
	title: string;
	text: string;
	/** What the phone's settings call it. */
	channelName: string;
}

export interface Geofences {
	/** How many places a phone can watch. */
	limit: number;
	/**
	 * Hears the phone's events also when it starts the script only for them; the phone lets the script
	 * run until the handler's promise settles. Set up once, while the script starts: an event that
	 * nobody hears ends the watch for good.
	 */
	onEvent(handler: (event: GeofenceEvent) => Promise<void>): void;
	/** These take the place of all that were watched. */
	watch(regions: readonly Region[]): Promise<void>;
	/** Asks for a check every quarter of an hour, and has Android look more closely. The app is in front. */
	track(tracking: Tracking): Promise<void>;
	/** Ends all of it, also when the permission is gone. */
	stop(): Promise<void>;
}
