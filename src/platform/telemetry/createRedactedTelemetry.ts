import { redact } from "./redact";
import type { Details, Sink, Telemetry } from "./types";

/**
 * Passes the report to every sink. A sink that throws must neither break the caller nor keep the others from
 * getting the report.
 */
function reportToEach(sinks: readonly Sink[], report: (sink: Sink) => void): void {
	for (const sink of sinks) {
		try {
			report(sink);
		} catch {
			// A failure of telemetry can't be reported.
		}
	}
}

export const combineSinks = (sinks: readonly Sink[]): Telemetry => ({
	event: (...report) => reportToEach(sinks, (sink) => sink.event?.(...report)),
	error: (...report) => reportToEach(sinks, (sink) => sink.error?.(...report)),
	user: (...report) => reportToEach(sinks, (sink) => sink.user?.(...report)),
	tags: (...report) => reportToEach(sinks, (sink) => sink.tags?.(...report)),
});

const redactDetails = (details: Details | undefined) => details && (redact(details) as Details);

/** The only way to the sinks, so that all reports are redacted. */
export function createRedactedTelemetry(sinks: readonly Sink[]): Telemetry {
	const combinedSinks = combineSinks(sinks);
	return combineSinks([
		{
			event: (name, details, service = "log") =>
				combinedSinks.event(redact(name) as string, redactDetails(details), service),
			error: (error, details, service) =>
				combinedSinks.error(redact(error), redactDetails(details), service),
			user: (user) => combinedSinks.user(redactDetails(user)),
			tags: (tags) => combinedSinks.tags(redactDetails(tags) ?? {}),
		},
	]);
}
