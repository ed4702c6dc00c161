/** Waits until something holds. When it never does, the failure shows the line that has waited for it. */
export async function until(holds: () => unknown, milliseconds = 20_000): Promise<void> {
	const failure = new Error("What this line waits for never came true");
	Error.captureStackTrace(failure, until);
	const end = Date.now() + milliseconds;
	while (!(await holds())) {
		if (Date.now() > end) throw failure;
		await new Promise((resolve) => setTimeout(resolve, 20));
	}
}
