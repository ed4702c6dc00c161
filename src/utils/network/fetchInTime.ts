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
	let timer: ReturnType<typeof setTimeout> | undefined;
	const tooLate = new Promise<never>((_, reject) => {
		timer = setTimeout(() => {
			const error = new Error("The request timed out");
			error.name = "TimeoutError";
			reject(error);
			controller.abort();
		}, milliseconds);
	});
	const answered = fetch(address, { ...options, signal: controller.signal }).then(read);
	try {
		return await Promise.race([answered, tooLate]);
	} finally {
		clearTimeout(timer);
	}
}
