import { useContext, useMemo, useSyncExternalStore } from "react";
import { StoreContext } from "@/providers/SessionStore";

type Change<Entry> = (update: (entries: readonly Entry[]) => readonly Entry[]) => void;

const none: readonly never[] = [];

/** A list that outlives its screen: it is kept while the app runs and the user is signed in. */
export function useSessionList<Entry>(
	name: string,
): [entries: readonly Entry[], change: Change<Entry>, readNow: () => readonly Entry[]] {
	const store = useContext(StoreContext);
	const { subscribe, read, change } = useMemo(() => {
		const read = () => store.getState<readonly Entry[] | undefined>(name) ?? none;
		const set = store.setState<readonly Entry[]>(name);
		const change: Change<Entry> = (update) => set(update(read()));
		return { subscribe: store.subscribe(name), read, change };
	}, [store, name]);
	return [useSyncExternalStore(subscribe, read), change, read];
}
