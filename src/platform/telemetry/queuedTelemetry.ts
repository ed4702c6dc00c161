import type { Telemetry } from "./types";

let services: Telemetry | undefined;
const queuedReports: ((services: Telemetry) => void)[] = [];

const sendOrQueue = (report: (services: Telemetry) => void) =>
	services ? report(services) : void queuedReports.push(report);

/** The services, which load after the first screen. Earlier reports are queued. */
export const queuedTelemetry: Telemetry = {
	event: (...report) => sendOrQueue((all) => all.event(...report)),
	error: (...report) => sendOrQueue((all) => all.error(...report)),
	user: (...report) => sendOrQueue((all) => all.user(...report)),
	tags: (...report) => sendOrQueue((all) => all.tags(...report)),
};

export function connectServices(startedServices: Telemetry): void {
	services = startedServices;
	for (const report of queuedReports.splice(0)) report(startedServices);
}
