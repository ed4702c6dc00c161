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

/** The key of the signed-in user's own `timerEnabled`. It survives a logout. */
const getUserSwitchKey = (): string | undefined =>
	signedInOwner() && userStorageKey(KEY_PREFIX, [LocalCacheKeys.LOCATION_TIMERS]);

/**
 * After an update of the app, developers' settings are reset; the user's switch and the account's mode stay. Until the
 * user has a switch of their own in a business, the one of the business before counts.
 */
function readStoredSettings(): Partial<LocationTimerSettings> {
	const stored = storage.readObject<Partial<LocationTimerSettings>>(GEOLOCATION_CACHE_KEY) ?? {};
	const version = device.appVersion();
	const { mode } = stored;
	const timerEnabled = storage.readBoolean(getUserSwitchKey() ?? "") ?? stored.timerEnabled;
	// Left out if undefined, since it would replace the default.
	const timerSwitch = timerEnabled !== undefined && { timerEnabled };
	if (stored.version === version) return { ...stored, ...timerSwitch };
	return { ...timerSwitch, ...(mode && { mode }), version };
}

export const readLocationTimerSettingsFromStorage = (): LocationTimerSettings => ({
	...defaultSettings,
	...readStoredSettings(),
});

export const writeLocationTimerSettingsToStorage = <Name extends keyof LocationTimerSettings>(
	name: Name,
	value: LocationTimerSettings[Name],
): void => {
	const settings = { ...readStoredSettings(), [name]: value };
	const userSwitchKey = getUserSwitchKey();
	// Also with the mode, which comes first after a change of business: the user has no own switch there yet.
	if (userSwitchKey && settings.timerEnabled !== undefined)
		storage.write(userSwitchKey, settings.timerEnabled);
	storage.write(GEOLOCATION_CACHE_KEY, settings);
};

/** Stores the account's mode for timers that start while the app is closed. */
export function rememberLocationTimersMode(mode: string | undefined): void {
	const isValid = mode === "AUTOMATED" || mode === "REMINDER";
	if (isValid && mode !== readStoredSettings().mode)
		writeLocationTimerSettingsToStorage("mode", mode);
}
