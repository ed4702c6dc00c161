import { device } from "@/platform/device";
import type { GeolocationAccuracy } from "@/platform/geofences";
import { storage } from "@/utils/storage";

export const GEOLOCATION_CACHE_KEY = "GeolocationSettings";

/** Belong to the phone, whoever is signed in. */
export interface LocationTimerSettings {
	timerEnabled: boolean;
	/** Whether timers start by themselves, as the account wants it; absent until the service has said. */
	mode?: "AUTOMATED" | "REMINDER";
	desiredAccuracy: GeolocationAccuracy;
	debug: boolean;
	/** Of the app that wrote them. */
	version?: string;
}

const defaultSettings: LocationTimerSettings = {
	desiredAccuracy: "Medium",
	debug: false,
	timerEnabled: false,
};

/** An app update takes back what developers have tried, and keeps what people have chosen. */
function current(): Partial<LocationTimerSettings> {
	const stored = storage.readObject<Partial<LocationTimerSettings>>(GEOLOCATION_CACHE_KEY) ?? {};
	const version = device.appVersion();
	if (stored.version === version) return stored;
	const { timerEnabled, mode } = stored;
	return { ...(timerEnabled !== undefined && { timerEnabled }), ...(mode && { mode }), version };
}

export const readLocationTimerSettingsFromStorage = (): LocationTimerSettings => ({
	...defaultSettings,
	...current(),
});

export const writeLocationTimerSettingsToStorage = <Name extends keyof LocationTimerSettings>(
	name: Name,
	value: LocationTimerSettings[Name],
): void => storage.write(GEOLOCATION_CACHE_KEY, { ...current(), [name]: value });

/** What the account wants now, for the next time that somebody arrives with the app closed. */
export function rememberLocationTimersMode(mode: string | undefined): void {
	const isKnown = mode === "AUTOMATED" || mode === "REMINDER";
	if (isKnown && mode !== current().mode) writeLocationTimerSettingsToStorage("mode", mode);
}
