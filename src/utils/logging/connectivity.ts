import { useEffect } from "react";
import { net } from "@/platform/net";
import { recordLog } from "./logging";

/** The current outage, if any. */
let outage: { startedAt: number; seen: boolean; failed: Record<string, number> } | undefined;
let shown = false;

/** Writes one log line per outage, when it ends. Called once, at the start. */
export function initializeConnectivityTracking(): void {
	net.listen(({ isConnected }) => {
		if (isConnected === false) {
			outage ??= { startedAt: Date.now(), seen: shown, failed: {} };
		} else if (isConnected && outage) {
			const { startedAt, seen, failed } = outage;
			outage = undefined;
			recordLog("Connectivity loss", {
				started_at: new Date(startedAt).toISOString(),
				duration_ms: Date.now() - startedAt,
				app_was_open: seen,
				failed_operations: failed,
			});
		}
	});
}

/** Records that the app was on screen during an outage. */
export function useConnectivityLossLogger(): void {
	useEffect(() => {
		shown = true;
		if (outage) outage.seen = true;
		return () => {
			shown = false;
		};
	}, []);
}

/** Adds a failed operation to the current outage. Does nothing while online. */
export function logGraphQLOperationIfOffline(operationName: string): void {
	if (outage) outage.failed[operationName] = (outage.failed[operationName] ?? 0) + 1;
}
