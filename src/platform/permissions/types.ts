/** "denied" can still be requested; "blocked" can only be changed in the phone's settings. */
export type PermissionStatus = "granted" | "limited" | "denied" | "blocked" | "unavailable";

/** "location" is the precise location at all times. */
export type PermissionName =
	"camera" | "microphone" | "photoLibrary" | "location" | "physicalActivity" | "tracking";

export interface Permissions {
	/** Returns the status without asking the user. */
	check(name: PermissionName): Promise<PermissionStatus>;
	/**
	 * Asks the user, unless they have answered already. Before Android asks for the location at all times,
	 * `explain` tells the user why; if it resolves to false, Android doesn't ask.
	 */
	request(name: PermissionName, explain?: () => Promise<boolean>): Promise<PermissionStatus>;
	/** Whether the app may run in the background while the phone saves battery; only Android restricts that. */
	isIgnoringBatteryOptimization(): Promise<boolean>;
	/** Opens the app's page in the phone's settings, where a "blocked" permission can be given. */
	openSettings(): void;
}
