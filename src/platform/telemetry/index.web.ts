import { waitUntilIdle } from "@/utils/idle";
import { outside } from "../outside";
import { createRedactedTelemetry } from "./createRedactedTelemetry";
import type { Details, Service, Sink } from "./types";

declare module "../outside" {
	interface Reports {
		event: { name: string; details?: Details; service?: Service };
		error: { error: unknown; details?: Details };
		user: Details | undefined;
		tags: Details;
	}
}

const outsideSink: Sink = {
	event: (name, details, service) => outside.report("event", { name, details, service }),
	error: (error, details) => outside.report("error", { error, details }),
	user: (user) => outside.report("user", user),
	tags: (tags) => outside.report("tags", tags),
};

/** For developers; tests read the reports instead. It writes when the page is idle, so that no press waits for it. */
const browserConsole: Sink = {
	event: async (name, details, service) => {
		await waitUntilIdle();
		console.debug(`[${service}]`, name, details ?? "");
	},
	error: (error, details) => console.warn(error, details ?? ""),
};

export const telemetry = createRedactedTelemetry(
	globalThis.document ? [outsideSink, browserConsole] : [outsideSink],
);

/** Logs a line for developers. */
export const print = (line: string): void => console.info(line);

export type { Details } from "./types";
