import { createContext, useContext, useMemo, useRef, useSyncExternalStore } from "react";
import { createStore, type Setter, type Store } from "./createStore";

export const StoreContext = createContext<Store>(createStore());
StoreContext.displayName = "StoreContext";

type Compare<Value> = (shown: Value, next: Value) => boolean;
type Initial<State> = State | (() => State);

/** Creates the hooks for one part of the signed-in user's store. */
export function makeUseStore<State>(
	key: string,
	initial?: Initial<State>,
	compare: Compare<State> = Object.is,
) {
	let held = initial;

	/** Calculated at first use, and then kept. */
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

	/** Returns the same value until it really changes, to avoid re-renders. */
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

	/** Reads the latest state in callbacks. */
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
		/** Like `useStore`, but returns undefined if the state wasn't initialised. */
		useStoreSafe: (): [State | undefined, Setter<State>, () => void] => useSlice(() => undefined),
		/** Creates a hook that only re-renders when the selected value changes. */
		makeSelector:
			<Value>(select: (state: State) => Value, isSame: Compare<Value> = Object.is) =>
			(): [Value, Setter<State>] => [useShown(neededInitialState, select, isSame), useSetStore()],
		useStoreSubscription,
	};
}
