import { inTime } from "@/utils/inTime";
import { settings } from "../../settings";
import { firebaseFile } from "../../settings/firebaseFile";
import { combineSinks } from "../createRedactedTelemetry";
import { telemetry } from "../index";
import { connectServices } from "../queuedTelemetry";
import type { Sink } from "../types";
import type { MonitoredApp } from "./types";

/**
 * How long a service may take to start, in milliseconds. A slower one gets no reports, and doesn't delay the
 * others.
 */
const START_TIMEOUT_MS = 10_000;

/** Starts the services that this build has settings for, and passes them the queued reports. */
export async function startServices(app: MonitoredApp): Promise<void> {
	const { DATADOG_TOKEN, DATADOG_APP_ID, SENTRY_DSN, AMPLITUDE_KEY } = settings;
	const wanted: (string | (() => Promise<Sink>))[] = [
		DATADOG_TOKEN && DATADOG_APP_ID && (async () => (await import("./datadog")).start(app)),
		// Started after Datadog, which otherwise counts every uncaught error twice.
		SENTRY_DSN && (async () => (await import("./sentry")).start()),
		firebaseFile && (async () => (await import("./firebase")).start()),
		AMPLITUDE_KEY && (async () => (await import("./amplitude")).start()),
	];
	const started: Sink[] = [];
	for (const start of wanted) {
		if (typeof start === "string") continue;
		try {
			started.push(await inTime(start(), START_TIMEOUT_MS));
		} catch (error) {
			telemetry.error(error);
		}
	}
	connectServices(combineSinks(started));
}

export type { MonitoredApp } from "./types";
