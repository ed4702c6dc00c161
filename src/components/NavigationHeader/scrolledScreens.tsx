import { type PropsWithChildren, useCallback, useSyncExternalStore } from "react";
import { ScrolledContext } from "@/tessaline";

/** Screens whose content has passed under their header. Only the header follows this, never the screen. */
const scrolled = new Set<string>();
const headers = new Set<() => void>();

const subscribe = (header: () => void) => {
	headers.add(header);
	return () => headers.delete(header);
};

export const useIsScrolled = (screen: string): boolean =>
	useSyncExternalStore(subscribe, () => scrolled.has(screen));

/** Around a screen, named by its route's key. */
export function ScrolledScreen({ screen, children }: PropsWithChildren<{ screen: string }>) {
	const report = useCallback(
		(isScrolled: boolean) => {
			if (isScrolled) scrolled.add(screen);
			else scrolled.delete(screen);
			for (const update of headers) update();
		},
		[screen],
	);
	return <ScrolledContext value={report}>{children}</ScrolledContext>;
}
