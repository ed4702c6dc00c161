import { createContext, type PropsWithChildren, useCallback, useMemo, useRef } from "react";

interface ScrollSync {
	/** Brings the grids of all days back to where they start. */
	resetScrollPosition(): void;
	/** Tells a grid of such a reset, until the returned function is called. */
	onReset(listener: () => void): () => void;
}

export const ScrollSyncContext = createContext<ScrollSync>({
	resetScrollPosition: () => undefined,
	onReset: () => () => undefined,
});
ScrollSyncContext.displayName = "ScrollSyncContext";

/** Around the whole schedule, whose grids share one place. */
export function ScrollSyncContextProvider({ children }: PropsWithChildren) {
	const listeners = useRef(new Set<() => void>());
	const resetScrollPosition = useCallback(() => {
		for (const listener of listeners.current) listener();
	}, []);
	const onReset = useCallback((listener: () => void) => {
		listeners.current.add(listener);
		return () => {
			listeners.current.delete(listener);
		};
	}, []);
	const value = useMemo(() => ({ resetScrollPosition, onReset }), [resetScrollPosition, onReset]);
	return <ScrollSyncContext value={value}>{children}</ScrollSyncContext>;
}
