import { type RefObject, useInsertionEffect, useRef } from "react";

/**
 * The value of the latest render, for callbacks that outlive it: a listener needn't be registered anew
 * for each. (React's `useEffectEvent` does the same, but misses updates inside `memo`.)
 */
export function useLatest<Value>(value: Value): Readonly<RefObject<Value>> {
	const latest = useRef(value);
	// Before any other effect runs, those of children too.
	useInsertionEffect(() => {
		latest.current = value;
	});
	return latest;
}
