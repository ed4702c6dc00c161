import { type ComponentType, type PropsWithChildren, useEffect, useState } from "react";
import { dayQueries, dayQueryLoaded } from "@/graphql/day/dayQueries";
import { useLazyStartup } from "@/providers/AppState";
import { useUserContext } from "@/providers/User";

/** On a weak connection, the day on screen loads first. Screens without one don't delay the prefetch. In milliseconds. */
const FIRST_DAY_TIMEOUT_MS = 2000;

/** Loads its own code after the first screen, too. */
function LazyDataPrefetch() {
	const [loadedModule, setLoadedModule] = useState<{ DataPrefetch: ComponentType }>();
	useEffect(() => {
		const stopWaiting = () => {
			dayQuerySubscription.unsubscribe();
			clearTimeout(timer);
		};
		const start = () => {
			stopWaiting();
			import("./useSchedulePrefetch")
				.then(setLoadedModule)
				// Offline, there is nothing to prefetch either.
				.catch(() => undefined);
		};
		const dayQuerySubscription = dayQueryLoaded.subscribe(start);
		const timer = setTimeout(start, dayQueries.size ? 0 : FIRST_DAY_TIMEOUT_MS);
		return stopWaiting;
	}, []);
	return loadedModule ? <loadedModule.DataPrefetch /> : null;
}

/** Prefetches what the user is likely to open next, once the tabs are mounted. */
export function DataPrefetchProvider({ children }: PropsWithChildren) {
	const { user } = useUserContext();
	const { isMainTabsMounted } = useLazyStartup();
	return (
		<>
			{children}
			{isMainTabsMounted && user.id && user.name ? <LazyDataPrefetch /> : null}
		</>
	);
}
