/** Waits until `condition` returns true. If that never happens, the error points to the line of the caller. */
export async function until(condition: () => unknown, timeoutMs = 20_000): Promise<void> {
	const failure = new Error("What this line waits for never came true");
	Error.captureStackTrace(failure, until);
	const deadline = Date.now() + timeoutMs;
	while (!(await condition())) {
		if (Date.now() > deadline) throw failure;
		await new Promise((resolve) => setTimeout(resolve, 20));
	}
}
