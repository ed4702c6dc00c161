/*
 * Holds reports until `connect` supplies the services, then hands them over in the order they
 * came; later ones go straight through.
 */
import type { Telemetry } from "./types";

let services: Telemetry | undefined;
const waiting: ((services: Telemetry) => void)[] = [];

const pass = (report: (services: Telemetry) => void) =>
	services ? report(services) : void waiting.push(report);

/** The services, which load after the first screen. Earlier reports are queued. */
export const later: Telemetry = {
	event: (...report) => pass((all) => all.event(...report)),
	error: (...report) => pass((all) => all.error(...report)),
	user: (...report) => pass((all) => all.user(...report)),
	tags: (...report) => pass((all) => all.tags(...report)),
};

export function connect(started: Telemetry): void {
	services = started;
	// `splice(0)` empties the queue first, and `services` is already set, so no report is passed
	// twice.
	for (const report of waiting.splice(0)) report(started);
}
