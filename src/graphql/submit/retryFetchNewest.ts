import { retryRead } from "@/utils/unconfirmedRequests";
import { fetchNewest } from "./fetchNewest";
import { notSentError } from "./notSentError";
import { saveOutcomeOf } from "./saveOutcome";

/** Like `fetchNewest`, but retries unless the record was deleted, for saves that can't do without it. */
export async function retryFetchNewest<Found>(
	fetch: () => Promise<Found | null | undefined>,
): Promise<Found> {
	const answer = await retryRead(() =>
		fetchNewest(fetch).then(
			(found) => ({ found }),
			(error) => {
				if (saveOutcomeOf(error) === "deleted") return { error };
				throw error;
			},
		),
	).catch((error) => {
		// A search that took too long ends like a request without a response.
		throw error?.errorType ? error : notSentError(error);
	});
	if ("error" in answer) throw answer.error;
	return answer.found;
}
