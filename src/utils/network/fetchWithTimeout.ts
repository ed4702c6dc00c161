import { withTimeout } from "@/utils/withTimeout";

/**
 * Fetches and reads a response within a time limit. Phones have no limit of their own, so a request on a dead connection
 * may never settle. A timeout counts as a network failure.
 */
export async function fetchWithTimeout<Result>(
	url: string,
	options: RequestInit,
	milliseconds: number,
	readResponse: (response: Response) => Promise<Result>,
): Promise<Result> {
	const controller = new AbortController();
	const result = fetch(url, { ...options, signal: controller.signal }).then(readResponse);
	try {
		return await withTimeout(result, milliseconds);
	} finally {
		// Has no effect once the response has been read.
		controller.abort();
	}
}
