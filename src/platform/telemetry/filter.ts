import { redact } from "./redact";
import type { Details, Sink, Telemetry } from "./types";

/**
 * Passes the report to every sink. A sink that throws must neither break the caller nor keep the others from
 * getting the report.
 */
function each(sinks: readonly Sink[], report: (sink: Sink) => void): void {
	for (const sink of sinks) {
		try {
			report(sink);
		} catch {
			// A failure of telemetry can't be reported.
		}
	}
}

export const toAll = (sinks: readonly Sink[]): Telemetry => ({
	event: (...report) => each(sinks, (sink) => sink.event?.(...report)),
	error: (...report) => each(sinks, (sink) => sink.error?.(...report)),
	user: (...report) => each(sinks, (sink) => sink.user?.(...report)),
	tags: (...report) => each(sinks, (sink) => sink.tags?.(...report)),
});

const clean = (details: Details | undefined) => details && (redact(details) as Details);

/** The only way to the sinks, so that all reports are redacted. */
export function filtered(sinks: readonly Sink[]): Telemetry {
	const all = toAll(sinks);
	return toAll([
		{
			event: (name, details, service = "log") =>
				all.event(redact(name) as string, clean(details), service),
			error: (error, details, service) => all.error(redact(error), clean(details), service),
			user: (user) => all.user(clean(user)),
			tags: (tags) => all.tags(clean(tags) ?? {}),
		},
	]);
}
