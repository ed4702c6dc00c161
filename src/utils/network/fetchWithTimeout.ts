import { withTimeout } from "@/utils/withTimeout";

/**
 * Fetches and reads an answer within a time limit. Phones have no limit of their own, so a request on a dead connection
 * may never settle. A timeout counts as a network failure.
 */
export async function fetchWithTimeout<T>(
	address: string,
	options: RequestInit,
	milliseconds: number,
	read: (answer: Response) => Promise<T>,
): Promise<T> {
	const controller = new AbortController();
	const answered = fetch(address, { ...options, signal: controller.signal }).then(read);
	try {
		return await withTimeout(answered, milliseconds);
	} finally {
		// Has no effect once the answer has been read.
		controller.abort();
	}
}
