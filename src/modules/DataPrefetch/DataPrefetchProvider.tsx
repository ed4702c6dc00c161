import { type ComponentType, type PropsWithChildren, useEffect, useState } from "react";
import { useLazyStartup } from "@/providers/AppState";
import { useUserContext } from "@/providers/User";

/** Its code comes after the first screen, too. */
function LazyDataPrefetch() {
	const [{ Runner }, setLoaded] = useState<{ Runner?: ComponentType }>({});
	useEffect(() => {
		let isWanted = true;
		import("./useSchedulePrefetch").then(
			({ DataPrefetch }) => isWanted && setLoaded({ Runner: DataPrefetch }),
			// Without a network there is nothing to fetch either.
			() => undefined,
		);
		return () => {
			isWanted = false;
		};
	}, []);
	return Runner ? <Runner /> : null;
}

/** Fetches ahead what a person is likely to open next, once the tabs are there. */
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
