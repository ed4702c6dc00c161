import { useCallback, useSyncExternalStore } from "react";
import type { Observable } from "rxjs";

/** Returns the result of `read`, which is called again after each change. Rerenders only when the result differs. */
export function useObservedValue<Read>(changes: Observable<unknown>, read: () => Read): Read {
	const subscribe = useCallback(
		(listener: () => void) => {
			const subscription = changes.subscribe(listener);
			return () => subscription.unsubscribe();
		},
		[changes],
	);
	return useSyncExternalStore(subscribe, read);
}
