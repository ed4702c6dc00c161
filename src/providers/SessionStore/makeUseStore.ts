import { createContext, useContext, useMemo, useRef, useSyncExternalStore } from "react";
import { createStore, type Setter, type Store } from "./createStore";

export const StoreContext = createContext<Store>(createStore());
StoreContext.displayName = "StoreContext";

type Compare<Value> = (shown: Value, next: Value) => boolean;
type Initial<State> = State | (() => State);

/** The accessors of one slice of the signed-in person's store. */
export function makeUseStore<State>(
	key: string,
	initial?: Initial<State>,
	compare: Compare<State> = Object.is,
) {
	let held = initial;

	/** Worked out at the first need and the same for the rest of the process. */
	function initialState(): State | undefined {
		if (typeof held === "function") held = (held as () => State)();
		return held;
	}

	function neededInitialState(): State {
		const state = initialState();
		if (state === undefined) throw new Error(`Store(${key}) was not initialized.`);
		return state;
	}

	const useSetStore = (): Setter<State> => {
		const store = useContext(StoreContext);
		return useMemo(() => store.setState<State>(key), [store]);
	};

	/** Keeps the value that is shown until it differs, so that only a real change redraws. */
	function useShown<Value>(
		seed: () => State | undefined,
		select: (state: State) => Value,
		isSame: Compare<Value>,
	): Value {
		const store = useContext(StoreContext);
		const shown = useRef<{ value: Value }>(undefined);
		const subscribe = useMemo(() => store.subscribe(key), [store]);
		return useSyncExternalStore(subscribe, () => {
			const value = select(store.getState<State>(key, seed()));
			if (!shown.current || !isSame(shown.current.value, value)) shown.current = { value };
			return shown.current.value;
		});
	}

	function useSlice(seed: () => State | undefined): [State, Setter<State>, reset: () => void] {
		const state = useShown(seed, (slice) => slice, compare);
		const setStore = useSetStore();
		const isAbsent = state === undefined;
		return useMemo(() => {
			const check = () => {
				if (isAbsent) throw new Error(`Store(${key}) was not initialized.`);
			};
			const set: Setter<State> = (update) => {
				check();
				setStore(update);
			};
			const reset = () => {
				check();
				const first = initialState();
				if (first === undefined)
					throw new Error(`Store(${key}) cannot be reset: no initial state available.`);
				setStore(first);
			};
			return [state, set, reset];
		}, [state, isAbsent, setStore]);
	}

	/** For reading the latest state inside a callback. */
	const useStoreSubscription = () => {
		const store = useContext(StoreContext);
		neededInitialState();
		return useMemo(
			() => ({
				subscribe: store.subscribe(key),
				getState: () => store.getState(key, neededInitialState()),
			}),
			[store],
		);
	};

	return {
		initializeStore(value: State): void {
			held = value;
		},
		useSetStore,
		useStore: () => useSlice(neededInitialState),
		/** Also where nobody has given the slice a state yet. */
		useStoreSafe: (): [State | undefined, Setter<State>, () => void] => useSlice(() => undefined),
		/** An accessor that redraws only when what it selects differs. */
		makeSelector:
			<Value>(select: (state: State) => Value, isSame: Compare<Value> = Object.is) =>
			(): [Value, Setter<State>] => [useShown(neededInitialState, select, isSame), useSetStore()],
		useStoreSubscription,
	};
}
