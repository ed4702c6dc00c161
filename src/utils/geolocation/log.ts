import { files } from "@/platform/files";
import { settings } from "@/platform/settings";
import { SUPPORT_EMAIL } from "@/utils/links";
import { recordError } from "@/utils/logging";
import { remember, storage } from "@/utils/storage";

/** It holds addresses and places, so it goes at sign-out. */
const LOG_KEY = "@geolocationLog";
const NEWEST = 2000;

const isAlwaysOn = settings.GEOLOCATION_LOGGING === "true";
let isOn = isAlwaysOn;

export function enableGeolocationLogging(isWanted: boolean): void {
	isOn = isAlwaysOn || isWanted;
}

function write(level: string, text: string): void {
	if (!isOn) return;
	const lines = storage.readString(LOG_KEY)?.split("\n") ?? [];
	const line = `${new Date().toISOString()} ${level} ${text.replaceAll("\n", " ")}`;
	remember(LOG_KEY, [...lines.slice(1 - NEWEST), line].join("\n"));
}

export function logGeolocationError(message: string): void {
	recordError(message);
	write("ERROR", message);
}

export const logGeolocationInfo = (message: string): void => write("NOTICE", message);

export const logGeolocationVerbose = (...values: unknown[]): void =>
	write("NOTICE", JSON.stringify(values));

/** Begins an e-mail to support with what the timers have noted. */
export function emailDeviceLogs(): void {
	const text = storage.readString(LOG_KEY) ?? "";
	const name = "brisko-location-timers.txt";
	files
		.mailText({ to: SUPPORT_EMAIL, subject: "Location timers", name, text })
		.catch(() => undefined);
}
