import { supportChat } from "../supportChat";
import { filtered } from "./filter";
import { later } from "./later";
import type { Sink } from "./types";

/** The phone's own log, while the app is being made. */
const systemLog: Sink = {
	event: (name, details, service) => console.info(`[${service}]`, name, details ?? ""),
	error: (error, details) => console.warn(error, details ?? ""),
};

/** People at the support chat see what somebody has just done. */
const supportEvents: Sink = {
	event(name, details, service) {
		if (service === "support chat") supportChat.event(name, details).catch(() => undefined);
	},
};

const sinks = [supportEvents, later];
// Whoever connects a cable can read that log: a released build writes nothing into it.
export const telemetry = filtered(__DEV__ ? [systemLog, ...sinks] : sinks);

/** A line for the developer alone. */
export const print = (line: string): void => {
	if (__DEV__) console.info(line);
};

export type { Details } from "./types";
