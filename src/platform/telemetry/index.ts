import { filtered } from "./filter";
import type { Telemetry } from "./types";

/** The phone's own log. Log and crash services become further sinks here. */
const systemLog: Telemetry = {
	event: (name, details) => console.info(name, details ?? ""),
	error: (error, details) => console.warn(error, details ?? ""),
	user: () => undefined,
	tags: () => undefined,
};

export const telemetry = filtered([systemLog]);

export type { Details } from "./types";
