import { pause } from "@/utils/pause";
import { withTimeout } from "@/utils/withTimeout";
import { requestTimings } from "./requestTimings";

/** The read of `retryRead` rejects with this error to end the retries, since the user has left. */
export class UserCancelledError extends Error {}

/** Retries, with growing pauses, a read that must succeed before anything is sent. */
export async function retryRead<Value>(read: () => Promise<Value>): Promise<Value> {
	const startedAt = Date.now();
	const maxElapsedMs = requestTimings.firstRetryMs * 10;
	for (let retryMs = requestTimings.firstRetryMs; ; retryMs *= 2) {
		try {
			return await withTimeout(read(), requestTimings.queryTimeoutMs);
		} catch (error) {
			if (error instanceof UserCancelledError) throw error;
			const nextElapsedMs = Date.now() - startedAt + retryMs;
			if (nextElapsedMs > maxElapsedMs) throw error;
			await pause(retryMs);
		}
	}
}
