import { useCallback, useSyncExternalStore } from "react";
import type { BehaviorSubject } from "rxjs";

/** Returns the result of `read` for the subject's value, and rerenders only when that result changes. */
export function useSubject<Value, Read>(
	subject: BehaviorSubject<Value>,
	read: (value: Value) => Read,
): Read {
	const subscribe = useCallback(
		(listener: () => void) => {
			const subscription = subject.subscribe(listener);
			return () => subscription.unsubscribe();
		},
		[subject],
	);
	return useSyncExternalStore(subscribe, () => read(subject.value));
}
