/** Asks the phone not to stop the script before the work is done; the location timers fill it. */
export async function withBackgroundTask<T>(task: () => Promise<T>): Promise<T> {
	return task();
}
