import { supportChat } from "../supportChat";
import { createRedactedTelemetry } from "./createRedactedTelemetry";
import { queuedTelemetry } from "./queuedTelemetry";
import type { Sink } from "./types";

/** The phone's own log, in development builds. */
const systemLog: Sink = {
	event: (name, details, service) => console.info(`[${service}]`, name, details ?? ""),
	error: (error, details) => console.warn(error, details ?? ""),
};

/** Support agents see in the chat what the user has just done. */
const supportEvents: Sink = {
	event(name, details, service) {
		if (service === "support chat") supportChat.event(name, details).catch(() => undefined);
	},
};

const sinks = [supportEvents, queuedTelemetry];
// Anyone who connects a cable can read the phone's log, so a released build doesn't write to it.
export const telemetry = createRedactedTelemetry(__DEV__ ? [systemLog, ...sinks] : sinks);

/** Logs a line in development builds only. */
export const print = (line: string): void => {
	if (__DEV__) console.info(line);
};

export type { Details } from "./types";
