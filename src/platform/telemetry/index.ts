import { supportChat } from "../supportChat";
import { filtered } from "./filter";
import type { Telemetry } from "./types";

/** The phone's own log. Log and crash services become further sinks here. */
const systemLog: Telemetry = {
	event: (name, details, service) => console.info(`[${service}]`, name, details ?? ""),
	error: (error, details) => console.warn(error, details ?? ""),
	user: () => undefined,
	tags: () => undefined,
};

/** People at the support chat see what somebody has just done. */
const supportEvents: Telemetry = {
	event(name, details, service) {
		if (service === "support chat") supportChat.event(name, details).catch(systemLog.error);
	},
	error: () => undefined,
	user: () => undefined,
	tags: () => undefined,
};

export const telemetry = filtered([systemLog, supportEvents]);

/** A line for the developer alone. */
export const print = (line: string): void => console.info(line);

export type { Details } from "./types";
