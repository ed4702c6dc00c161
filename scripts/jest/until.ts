/** Waits until `holds` returns true. If that never happens, the error points to the line of the caller. */
export async function until(holds: () => unknown, milliseconds = 20_000): Promise<void> {
	const failure = new Error("What this line waits for never came true");
	Error.captureStackTrace(failure, until);
	const end = Date.now() + milliseconds;
	while (!(await holds())) {
		if (Date.now() > end) throw failure;
		await new Promise((resolve) => setTimeout(resolve, 20));
	}
}
