import { files } from "@/platform/files";
import { settings } from "@/platform/settings";
import { SUPPORT_EMAIL } from "@/utils/links";
import { recordError } from "@/utils/logging";
import { storage, storeOptional } from "@/utils/storage";

/** Deleted at logout, since the log holds addresses and positions. */
const LOG_KEY = "@geolocationLog";
const MAX_LINES = 2000;

const isEnabledByBuild = settings.GEOLOCATION_LOGGING === "true";
let isEnabled = isEnabledByBuild;

export function enableGeolocationLogging(isEnabledByUser: boolean): void {
	isEnabled = isEnabledByBuild || isEnabledByUser;
}

function writeLine(level: string, text: string): void {
	if (!isEnabled) return;
	const lines = storage.readString(LOG_KEY)?.split("\n") ?? [];
	const line = `${new Date().toISOString()} ${level} ${text.replaceAll("\n", " ")}`;
	const latestLines = [...lines, line].slice(-MAX_LINES);
	storeOptional(LOG_KEY, latestLines.join("\n"));
}

export function logGeolocationError(message: string): void {
	recordError(message);
	writeLine("ERROR", message);
}

export const logGeolocationInfo = (message: string): void => writeLine("NOTICE", message);

export const logGeolocationVerbose = (...values: unknown[]): void =>
	writeLine("NOTICE", JSON.stringify(values));

/** Opens an e-mail to support with the location timers' log attached. */
export function emailDeviceLogs(): void {
	const text = storage.readString(LOG_KEY) ?? "";
	const name = "brisko-location-timers.txt";
	files
		.mailText({ to: SUPPORT_EMAIL, subject: "Location timers", name, text })
		.catch(() => undefined);
}
