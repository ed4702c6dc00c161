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
	/** Where somebody has scrolled the grids to; absent while they stand where they start. */
	position: RefObject<number | undefined>;
	/** Brings the grids of all days back to where they start. */
	resetScrollPosition(): void;
	/** Tells a grid of such a reset, until the returned function is called. */
	onReset(listener: () => void): () => void;
}

export const ScrollSyncContext = createContext<ScrollSync>({
	position: { current: undefined },
	resetScrollPosition: () => undefined,
	onReset: () => () => undefined,
});
ScrollSyncContext.displayName = "ScrollSyncContext";

/** Around the whole schedule, whose grids share one place. */
export function ScrollSyncContextProvider({ children }: PropsWithChildren) {
	const position = useRef<number>(undefined);
	const [{ listen: onReset, tell }] = useState(createListeners);
	const resetScrollPosition = useCallback(() => {
		position.current = undefined;
		tell();
	}, [tell]);
	const value = useMemo(
		() => ({ position, resetScrollPosition, onReset }),
		[resetScrollPosition, onReset],
	);
	return <ScrollSyncContext value={value}>{children}</ScrollSyncContext>;
}
