import { BehaviorSubject } from "rxjs";

const changes = new BehaviorSubject(0);

/**
 * Runs a sign-in or a change of business. New tokens are stored before the new session, and until both
 * are there nobody can tell whose a token is: writes that wait for their owner wait a little longer.
 */
export async function duringSignInChange<T>(run: () => Promise<T>): Promise<T> {
	changes.next(changes.value + 1);
	try {
		return await run();
	} finally {
		changes.next(changes.value - 1);
	}
}

/** How many are under way: the present number at once, then each change. */
export const signInChanges = changes.asObservable();
