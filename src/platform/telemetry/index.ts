import { supportChat } from "../supportChat";
import { filtered } from "./filter";
import type { Telemetry } from "./types";

/** The phone's own log, while the app is being made. Log and crash services become further sinks here. */
const systemLog: Telemetry = {
	event: (name, details, service) => console.info(`[${service}]`, name, details ?? ""),
	error: (error, details) => console.warn(error, details ?? ""),
	user: () => undefined,
	tags: () => undefined,
};

/** People at the support chat see what somebody has just done. */
const supportEvents: Telemetry = {
	event(name, details, service) {
		if (service === "support chat") supportChat.event(name, details).catch(() => undefined);
	},
	error: () => undefined,
	user: () => undefined,
	tags: () => undefined,
};

// Whoever connects a cable can read that log: a released build writes nothing into it.
export const telemetry = filtered(__DEV__ ? [systemLog, supportEvents] : [supportEvents]);

/** A line for the developer alone. */
export const print = (line: string): void => {
	if (__DEV__) console.info(line);
};

export type { Details } from "./types";
