import { type PropsWithChildren, useCallback, useSyncExternalStore } from "react";
import { ScrolledContext } from "@/tessaline";
import { createListeners } from "@/utils/listeners";

/** Screens whose content has scrolled below their header. Only the header subscribes to this, not the screen. */
const scrolled = new Set<string>();
const { subscribe, notify } = createListeners();

export const useIsScrolled = (screen: string): boolean =>
	useSyncExternalStore(subscribe, () => scrolled.has(screen));

/** Around a screen, which is identified by its route's key. */
export function ScrolledScreen({ screen, children }: PropsWithChildren<{ screen: string }>) {
	const report = useCallback(
		(isScrolled: boolean) => {
			if (isScrolled) scrolled.add(screen);
			else scrolled.delete(screen);
			notify();
		},
		[screen],
	);
	return <ScrolledContext value={report}>{children}</ScrolledContext>;
}
