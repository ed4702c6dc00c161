import { type RefObject, useInsertionEffect, useRef } from "react";

/**
 * The value of the latest render, for callbacks that outlive it, so that listeners needn't be registered again.
 * (React's `useEffectEvent` does the same, but misses updates inside `memo`.)
 */
export function useLatest<Value>(value: Value): RefObject<Value> {
	const latest = useRef(value);
	// Runs before all other effects, including those of children.
	useInsertionEffect(() => {
		latest.current = value;
	});
	return latest;
}
