import { outside } from "../outside";
import { filtered } from "./filter";
import type { Details, Telemetry } from "./types";

declare module "../outside" {
	interface Reports {
		event: { name: string; details?: Details };
		error: { error: unknown; details?: Details };
		user: Details | undefined;
		tags: Details;
	}
}

const world: Telemetry = {
	event: (name, details) => outside.report("event", { name, details }),
	error: (error, details) => outside.report("error", { error, details }),
	user: (user) => outside.report("user", user),
	tags: (tags) => outside.report("tags", tags),
};

/** For the developer; tests read the reports instead. */
const browserConsole: Telemetry = {
	event: (name, details) => console.debug(name, details ?? ""),
	error: (error, details) => console.warn(error, details ?? ""),
	user: () => undefined,
	tags: () => undefined,
};

export const telemetry = filtered(globalThis.document ? [world, browserConsole] : [world]);

export type { Details } from "./types";
