import { useContext, useMemo, useSyncExternalStore } from "react";
import { StoreContext } from "@/providers/SessionStore";

type EntriesUpdate<Entry> = (entries: readonly Entry[]) => readonly Entry[];

/** The same array each time, since a new one would rerender the screen. */
const noEntries: readonly never[] = [];

/** A list that outlives its screen: it is kept while the app runs and the user is signed in. */
export function useSessionList<Entry>(name: string) {
	const store = useContext(StoreContext);
	const { subscribe, readEntries, changeEntries } = useMemo(() => {
		const writeEntries = store.setState<readonly Entry[]>(name);
		const readEntries = () => store.getState<readonly Entry[] | undefined>(name) ?? noEntries;
		const changeEntries = (update: EntriesUpdate<Entry>) => writeEntries(update(readEntries()));
		return { subscribe: store.subscribe(name), readEntries, changeEntries };
	}, [store, name]);
	const entries = useSyncExternalStore(subscribe, readEntries);
	return {
		/** The entries of this render. */
		entries,
		changeEntries,
		/** Returns the newest entries, which this render may not have yet. */
		readEntries,
	};
}
