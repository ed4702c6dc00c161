export type Details = Record<string, unknown>;

/** The log, the app's analytics, the product's analytics, and the events of the support chat. */
export type Service = "log" | "app analytics" | "product analytics" | "support chat";

/** Where logs, crashes and usage go. Nothing here throws. */
export interface Telemetry {
	/** Something that happened. It goes to the log, unless it is for another service. */
	event(name: string, details?: Details, service?: Service): void;
	error(error: unknown, details?: Details): void;
	/** Who the following reports are about; nothing after a logout. */
	user(user: Details | undefined): void;
	/** What the following reports carry along. */
	tags(tags: Details): void;
}
