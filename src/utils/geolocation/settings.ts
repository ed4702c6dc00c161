import { device } from "@/platform/device";
import type { GeolocationAccuracy } from "@/platform/geofences";
import {
	KEY_PREFIX,
	LocalCacheKeys,
	signedInOwner,
	storage,
	userStorageKey,
} from "@/utils/storage";

export const GEOLOCATION_CACHE_KEY = "GeolocationSettings";

/** Settings of the phone, shared by all its users. */
export interface LocationTimerSettings {
	timerEnabled: boolean;
	/** The account's setting: start timers automatically or only remind. Undefined until the service has answered. */
	mode?: "AUTOMATED" | "REMINDER";
	desiredAccuracy: GeolocationAccuracy;
	debug: boolean;
	/** The app's version that wrote them. */
	version?: string;
}

const defaultSettings: LocationTimerSettings = {
	desiredAccuracy: "Medium",
	debug: false,
	timerEnabled: false,
};

/** The key of the user's own `timerEnabled`. It survives a logout. */
const ownSwitch = (): string | undefined =>
	signedInOwner() && userStorageKey(KEY_PREFIX, [LocalCacheKeys.LOCATION_TIMERS]);

/**
 * After an update of the app, developers' settings are reset; the user's switch and the account's mode stay. Until the
 * user has a switch of their own in a business, the one of the business before counts.
 */
function current(): Partial<LocationTimerSettings> {
	const stored = storage.readObject<Partial<LocationTimerSettings>>(GEOLOCATION_CACHE_KEY) ?? {};
	const version = device.appVersion();
	const { mode } = stored;
	const timerEnabled = storage.readBoolean(ownSwitch() ?? "") ?? stored.timerEnabled;
	const chosen = timerEnabled !== undefined && { timerEnabled };
	if (stored.version === version) return { ...stored, ...chosen };
	return { ...chosen, ...(mode && { mode }), version };
}

export const readLocationTimerSettingsFromStorage = (): LocationTimerSettings => ({
	...defaultSettings,
	...current(),
});

export const writeLocationTimerSettingsToStorage = <Name extends keyof LocationTimerSettings>(
	name: Name,
	value: LocationTimerSettings[Name],
): void => {
	const settings = { ...current(), [name]: value };
	const own = ownSwitch();
	// Also with the mode, which comes first after a change of business: the user has no own switch there yet.
	if (own && settings.timerEnabled !== undefined) storage.write(own, settings.timerEnabled);
	storage.write(GEOLOCATION_CACHE_KEY, settings);
};

/** Stores the account's mode for timers that start while the app is closed. */
export function rememberLocationTimersMode(mode: string | undefined): void {
	const isKnown = mode === "AUTOMATED" || mode === "REMINDER";
	if (isKnown && mode !== current().mode) writeLocationTimerSettingsToStorage("mode", mode);
}
