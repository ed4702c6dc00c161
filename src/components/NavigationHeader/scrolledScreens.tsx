import { type PropsWithChildren, useCallback, useSyncExternalStore } from "react";
import { ScrolledContext } from "@/tessaline";
import { createListeners } from "@/utils/listeners";

/** Screens whose content has scrolled below their header. Only the header subscribes to this, not the screen. */
const scrolled = new Set<string>();
const { subscribe, notify } = createListeners();

export const useIsScrolled = (routeKey: string): boolean =>
	useSyncExternalStore(subscribe, () => scrolled.has(routeKey));

/** Around a screen. */
export function ScrolledScreen({ routeKey, children }: PropsWithChildren<{ routeKey: string }>) {
	const report = useCallback(
		(isScrolled: boolean) => {
			if (isScrolled) scrolled.add(routeKey);
			else scrolled.delete(routeKey);
			notify();
		},
		[routeKey],
	);
	return <ScrolledContext value={report}>{children}</ScrolledContext>;
}
