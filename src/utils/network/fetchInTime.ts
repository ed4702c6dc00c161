import { inTime } from "@/utils/inTime";

/**
 * Fetches and reads an answer, or gives up. Phones have no limit of their own: a connection that dies
 * silently would hold for good whoever waits for it. The failure counts as a network failure.
 */
export async function fetchInTime<T>(
	address: string,
	options: RequestInit,
	milliseconds: number,
	read: (answer: Response) => Promise<T>,
): Promise<T> {
	const controller = new AbortController();
	const answered = fetch(address, { ...options, signal: controller.signal }).then(read);
	try {
		return await inTime(answered, milliseconds);
	} finally {
		// Does nothing to an answer that has been read.
		controller.abort();
	}
}
