export type Details = Record<string, unknown>;

/** Where logs, crashes and usage go. Nothing here throws. */
export interface Telemetry {
	/** Something that happened: a log line, an analytics event, a measured time. */
	event(name: string, details?: Details): void;
	error(error: unknown, details?: Details): void;
	/** Who the following reports are about; nothing after a logout. */
	user(user: Details | undefined): void;
	/** What the following reports carry along. */
	tags(tags: Details): void;
}
