import {
	createContext,
	type PropsWithChildren,
	type RefObject,
	useCallback,
	useMemo,
	useRef,
	useState,
} from "react";
import { createListeners } from "@/utils/listeners";

interface ScrollSync {
	/** The grids' scroll position. Undefined until the user has scrolled. */
	position: RefObject<number | undefined>;
	/** Scrolls the grids of all days back to their initial position. */
	resetScrollPosition(): void;
	/** Calls back at each reset. Returns a function that stops this. */
	onReset(listener: () => void): () => void;
}

export const ScrollSyncContext = createContext<ScrollSync>({
	position: { current: undefined },
	resetScrollPosition: () => undefined,
	onReset: () => () => undefined,
});
ScrollSyncContext.displayName = "ScrollSyncContext";

/** Wraps the whole schedule, whose grids share one scroll position. */
export function ScrollSyncContextProvider({ children }: PropsWithChildren) {
	const position = useRef<number>(undefined);
	const [{ subscribe: onReset, notify }] = useState(createListeners);
	const resetScrollPosition = useCallback(() => {
		position.current = undefined;
		notify();
	}, [notify]);
	const value = useMemo(
		() => ({ position, resetScrollPosition, onReset }),
		[resetScrollPosition, onReset],
	);
	return <ScrollSyncContext value={value}>{children}</ScrollSyncContext>;
}
