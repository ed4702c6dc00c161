import { useCallback, useSyncExternalStore } from "react";
import type { BehaviorSubject } from "rxjs";

/** What `read` makes of the subject's value. Only a change of that draws the caller again. */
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
