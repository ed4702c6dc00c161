import { redact } from "./redact";
import type { Details, Telemetry } from "./types";

/** The one way to the sinks: none sees what didn't pass the redaction, and none can stop the app. */
export function filtered(sinks: Telemetry[]): Telemetry {
	const each = (report: (sink: Telemetry) => void) => {
		for (const sink of sinks) {
			try {
				report(sink);
			} catch {
				// A report that fails must not take down what it reports on.
			}
		}
	};
	const clean = (details: Details | undefined) => details && (redact(details) as Details);
	return {
		event: (name, details, service = "log") =>
			each((sink) => sink.event(redact(name) as string, clean(details), service)),
		error: (error, details) => each((sink) => sink.error(redact(error), clean(details))),
		user: (user) => each((sink) => sink.user(clean(user))),
		tags: (tags) => each((sink) => sink.tags(clean(tags) ?? {})),
	};
}
