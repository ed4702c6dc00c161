/** Rejects if the promise hasn't settled in time, since some of the phone's functions never do. */
export async function withTimeout<Value>(
	promise: Promise<Value>,
	milliseconds: number,
): Promise<Value> {
	let timer: ReturnType<typeof setTimeout> | undefined;
	const timeout = new Promise<never>((_, reject) => {
		timer = setTimeout(() => {
			const error = new Error("The request timed out");
			error.name = "TimeoutError";
			reject(error);
		}, milliseconds);
	});
	try {
		return await Promise.race([promise, timeout]);
	} finally {
		clearTimeout(timer);
	}
}
