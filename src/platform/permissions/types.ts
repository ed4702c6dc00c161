/** "denied" may still be asked for; "blocked" only the phone's settings can change. */
export type PermissionStatus = "granted" | "limited" | "denied" | "blocked" | "unavailable";

/** "location" is the exact place, at any time. */
export type PermissionName =
	"camera" | "microphone" | "photoLibrary" | "location" | "physicalActivity" | "tracking";

export interface Permissions {
	/** Never asks the person. */
	check(name: PermissionName): Promise<PermissionStatus>;
	/**
	 * Asks him, unless he has answered already. Before an Android asks for the place at all times, `explain` tells him
	 * why, and answers whether he wants to be asked.
	 */
	request(name: PermissionName, explain?: () => Promise<boolean>): Promise<PermissionStatus>;
	/** Whether the phone lets the app work while it saves its battery; only Android has the question. */
	isIgnoringBatteryOptimization(): Promise<boolean>;
	/** Opens the app's page in the phone's settings, where a "blocked" permission can be given. */
	openSettings(): void;
}
