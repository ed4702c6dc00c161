/** A promise's outcome, or a failure once the time is up: a phone may leave one waiting for good. */
export async function inTime<Value>(promise: Promise<Value>, milliseconds: number): Promise<Value> {
	let timer: ReturnType<typeof setTimeout> | undefined;
	const tooLate = new Promise<never>((_, reject) => {
		timer = setTimeout(() => {
			const error = new Error("The request timed out");
			error.name = "TimeoutError";
			reject(error);
		}, milliseconds);
	});
	try {
		return await Promise.race([promise, tooLate]);
	} finally {
		clearTimeout(timer);
	}
}
