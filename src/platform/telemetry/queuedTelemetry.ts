import type { Telemetry } from "./types";

let services: Telemetry | undefined;
/** Passes one report to the services. */
type SendReport = (services: Telemetry) => void;
const queuedReports: SendReport[] = [];

function sendOrQueue(sendReport: SendReport): void {
	if (services) sendReport(services);
	else queuedReports.push(sendReport);
}

/** The services, which load after the first screen. Earlier reports are queued. */
export const queuedTelemetry: Telemetry = {
	event: (...report) => sendOrQueue((services) => services.event(...report)),
	error: (...report) => sendOrQueue((services) => services.error(...report)),
	user: (...report) => sendOrQueue((services) => services.user(...report)),
	tags: (...report) => sendOrQueue((services) => services.tags(...report)),
};

export function connectServices(startedServices: Telemetry): void {
	services = startedServices;
	for (const sendReport of queuedReports.splice(0)) sendReport(startedServices);
}
