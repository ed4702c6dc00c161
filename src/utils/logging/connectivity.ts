import { useEffect } from "react";
import { net } from "@/platform/net";
import { recordLog } from "./logging";

/** The outage that is going on, if any. */
let outage: { startedAt: number; seen: boolean; failed: Record<string, number> } | undefined;
let shown = false;

/** Writes one log line for each outage, when it ends. Called once, at the start. */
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

/** Notes that somebody had the app open during an outage. */
export function useConnectivityLossLogger(): void {
	useEffect(() => {
		shown = true;
		if (outage) outage.seen = true;
		return () => {
			shown = false;
		};
	}, []);
}

/** Counts a failed operation towards the outage; does nothing while online. */
export function logGraphQLOperationIfOffline(operationName: string): void {
	if (outage) outage.failed[operationName] = (outage.failed[operationName] ?? 0) + 1;
}
