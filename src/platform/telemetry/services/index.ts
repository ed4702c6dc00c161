import { inTime } from "@/utils/inTime";
import { settings } from "../../settings";
import { firebaseFile } from "../../settings/firebaseFile";
import { toAll } from "../filter";
import { telemetry } from "../index";
import { connect } from "../later";
import type { Sink } from "../types";
import type { WatchedApp } from "./types";

/**
 * How long a service may take to start, in milliseconds. A slower one gets no reports, and doesn't delay the
 * others.
 */
const PATIENCE = 10_000;

/** Starts the services that this build has settings for, and passes them the queued reports. */
export async function startServices(app: WatchedApp): Promise<void> {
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
			started.push(await inTime(start(), PATIENCE));
		} catch (error) {
			telemetry.error(error);
		}
	}
	connect(toAll(started));
}

export type { WatchedApp } from "./types";
