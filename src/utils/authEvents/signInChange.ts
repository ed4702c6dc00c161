import { BehaviorSubject } from "rxjs";

const changes = new BehaviorSubject(0);

/**
 * Runs a sign-in or a change of business. New tokens are stored before the new session. Until both are stored, a
 * token's owner is unknown, so queued writes wait.
 */
export async function runSignInChange<T>(run: () => Promise<T>): Promise<T> {
	changes.next(changes.value + 1);
	try {
		return await run();
	} finally {
		changes.next(changes.value - 1);
	}
}

/** The number of sign-in changes under way, now and at each change. */
export const runningSignInChanges = changes.asObservable();
