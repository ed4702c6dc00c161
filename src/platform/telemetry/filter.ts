import { redact } from "./redact";
import type { Details, Sink, Telemetry } from "./types";

/** A report that fails must not take down what it reports on, nor keep the others from hearing of it. */
function each(sinks: readonly Sink[], report: (sink: Sink) => void): void {
	for (const sink of sinks) {
		try {
			report(sink);
		} catch {
			// Nobody is left to tell.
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

/** The one way to the sinks: none sees what didn't pass the redaction. */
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
