import { files } from "@/platform/files";
import { settings } from "@/platform/settings";
import { SUPPORT_EMAIL } from "@/utils/links";
import { recordError } from "@/utils/logging";
import { storage, storeOptional } from "@/utils/storage";

/** Deleted at logout, since the log holds addresses and positions. */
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
	storeOptional(LOG_KEY, [...lines.slice(1 - NEWEST), line].join("\n"));
}

export function logGeolocationError(message: string): void {
	recordError(message);
	write("ERROR", message);
}

export const logGeolocationInfo = (message: string): void => write("NOTICE", message);

export const logGeolocationVerbose = (...values: unknown[]): void =>
	write("NOTICE", JSON.stringify(values));

/** Opens an e-mail to support with the location timers' log attached. */
export function emailDeviceLogs(): void {
	const text = storage.readString(LOG_KEY) ?? "";
	const name = "brisko-location-timers.txt";
	files
		.mailText({ to: SUPPORT_EMAIL, subject: "Location timers", name, text })
		.catch(() => undefined);
}
