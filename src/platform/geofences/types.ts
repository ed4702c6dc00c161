/** What the phone says when somebody crosses the border of a watched place. */
export interface GeofenceParams {
	action: "ENTER" | "EXIT";
	identifier: string;
	extras?: Record<string, unknown>;
	timestamp: string;
	location: { coords: { latitude: number; longitude: number; accuracy: number } };
}

export interface Geofences {
	/**
	 * Hears the phone's events also when it starts the script only for them; the phone lets the script
	 * run until the handler's promise settles.
	 */
	onHeadlessEvent(handler: (event: { name: string; params: unknown }) => Promise<void>): void;
}
