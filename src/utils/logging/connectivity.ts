import { useEffect } from "react";
import { net } from "@/platform/net";
import { recordLog } from "./logging";

/** The current outage, if any. */
let outage:
	| { startedAt: number; wasAppVisible: boolean; failedOperations: Record<string, number> }
	| undefined;
let isAppVisible = false;

/** Writes one log line per outage, when it ends. Called once, at the start. */
export function initializeConnectivityTracking(): void {
	net.listen(({ isConnected }) => {
		if (isConnected === false) {
			outage ??= { startedAt: Date.now(), wasAppVisible: isAppVisible, failedOperations: {} };
		} else if (isConnected && outage) {
			const { startedAt, wasAppVisible, failedOperations } = outage;
			outage = undefined;
			recordLog("Connectivity loss", {
				started_at: new Date(startedAt).toISOString(),
				duration_ms: Date.now() - startedAt,
				app_was_open: wasAppVisible,
				failed_operations: failedOperations,
			});
		}
	});
}

/** Records that the app was on screen during an outage. */
export function useConnectivityLossLogger(): void {
	useEffect(() => {
		isAppVisible = true;
		if (outage) outage.wasAppVisible = true;
		return () => {
			isAppVisible = false;
		};
	}, []);
}

/** Adds a failed operation to the current outage. Does nothing while online. */
export function logGraphQLOperationIfOffline(operationName: string): void {
	if (!outage) return;
	const { failedOperations } = outage;
	failedOperations[operationName] = (failedOperations[operationName] ?? 0) + 1;
}
