import { device } from "@/platform/device";
import type { GeolocationAccuracy } from "@/platform/geofences";
import { KEY_PREFIX, signedInOwner, storage } from "@/utils/storage";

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

/** What its owner chose stands beside his drafts as well: a logout that nobody asked for leaves them. */
function ownSwitch(): string | undefined {
	const { accountId, userId } = signedInOwner() ?? {};
	return userId && `${KEY_PREFIX}:${accountId}:${userId}:locationTimers`;
}

/** An app update takes back what developers have tried, and keeps what people have chosen. */
function current(): Partial<LocationTimerSettings> {
	const stored = storage.readObject<Partial<LocationTimerSettings>>(GEOLOCATION_CACHE_KEY) ?? {};
	const version = device.appVersion();
	const { timerEnabled = storage.readBoolean(ownSwitch() ?? ""), mode } = stored;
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
	const own = ownSwitch();
	if (own && name === "timerEnabled") storage.write(own, Boolean(value));
	storage.write(GEOLOCATION_CACHE_KEY, { ...current(), [name]: value });
};

/** What the account wants now, for the next time that somebody arrives with the app closed. */
export function rememberLocationTimersMode(mode: string | undefined): void {
	const isKnown = mode === "AUTOMATED" || mode === "REMINDER";
	if (isKnown && mode !== current().mode) writeLocationTimerSettingsToStorage("mode", mode);
}
