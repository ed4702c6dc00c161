import { pause } from "@/utils/pause";
import { requestTimings } from "./requestTimings";
import { runCheck } from "./runCheck";

/** Resolves once a request sent at `sentAt` can no longer arrive and overwrite what is sent now. */
export const waitUntilRequestExpired = (sentAt: number): Promise<void> =>
	runCheck(() => {
		// The phone's clock may have been set back since.
		const elapsedMs = Math.max(Date.now() - sentAt, 0);
		return pause(requestTimings.maxArrivalMs - elapsedMs);
	});
