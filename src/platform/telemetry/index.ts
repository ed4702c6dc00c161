import { filtered } from "./filter";
import type { Telemetry } from "./types";

/** The phone's own log. Log and crash services become further sinks here. */
const systemLog: Telemetry = {
	event: (name, details, service) => console.info(`[${service}]`, name, details ?? ""),
	error: (error, details) => console.warn(error, details ?? ""),
	user: () => undefined,
	tags: () => undefined,
};

export const telemetry = filtered([systemLog]);

/** A line for the developer alone. */
export const print = (line: string): void => console.info(line);

export type { Details } from "./types";
