import { createContext, useContext, useMemo, useRef, useSyncExternalStore } from "react";
import { createStore, type Setter, type Store } from "./createStore";

export const StoreContext = createContext<Store>(createStore());
StoreContext.displayName = "StoreContext";

type IsSame<Value> = (current: Value, next: Value) => boolean;

/** Creates the hooks for one part of the signed-in user's store. */
export function makeUseStore<State>(
	key: string,
	initial?: State | (() => State),
	isSameState: IsSame<State> = Object.is,
) {
	let initialValue = initial;

	/** Calculated at first use, and then kept. */
	function getInitialState(): State | undefined {
		if (typeof initialValue === "function") initialValue = (initialValue as () => State)();
		return initialValue;
	}

	function getRequiredInitialState(): State {
		const state = getInitialState();
		if (state === undefined) throw new Error(`Store(${key}) was not initialized.`);
		return state;
	}

	const useSetStore = (): Setter<State> => {
		const store = useContext(StoreContext);
		return useMemo(() => store.setState<State>(key), [store]);
	};

	/** Returns the same value until it really changes, to avoid re-renders. */
	function useSelectedValue<Value>(
		getFirstState: () => State | undefined,
		selectValue: (state: State) => Value,
		isSameValue: IsSame<Value>,
	): Value {
		const store = useContext(StoreContext);
		const lastResult = useRef<{ value: Value }>(undefined);
		const subscribe = useMemo(() => store.subscribe(key), [store]);
		return useSyncExternalStore(subscribe, () => {
			const value = selectValue(store.getState<State>(key, getFirstState()));
			const previous = lastResult.current;
			if (previous && isSameValue(previous.value, value)) return previous.value;
			lastResult.current = { value };
			return value;
		});
	}

	function useWholeState(
		getFirstState: () => State | undefined,
	): [State, Setter<State>, reset: () => void] {
		const state = useSelectedValue(getFirstState, (currentState) => currentState, isSameState);
		const setStore = useSetStore();
		const isAbsent = state === undefined;
		return useMemo(() => {
			const assertPresent = () => {
				if (isAbsent) throw new Error(`Store(${key}) was not initialized.`);
			};
			const setState: Setter<State> = (update) => {
				assertPresent();
				setStore(update);
			};
			const resetState = () => {
				assertPresent();
				const initialState = getInitialState();
				if (initialState === undefined)
					throw new Error(`Store(${key}) cannot be reset: no initial state available.`);
				setStore(initialState);
			};
			return [state, setState, resetState];
		}, [state, isAbsent, setStore]);
	}

	/** Reads the latest state in callbacks. */
	const useStoreSubscription = () => {
		const store = useContext(StoreContext);
		getRequiredInitialState();
		return useMemo(
			() => ({
				subscribe: store.subscribe(key),
				getState: () => store.getState(key, getRequiredInitialState()),
			}),
			[store],
		);
	};

	return {
		initializeStore(value: State): void {
			initialValue = value;
		},
		useSetStore,
		useStore: () => useWholeState(getRequiredInitialState),
		/** Like `useStore`, but returns undefined if the state wasn't initialised. */
		useStoreSafe: (): [State | undefined, Setter<State>, () => void] =>
			useWholeState(() => undefined),
		/** Creates a hook that only re-renders when the selected value changes. */
		makeSelector<Value>(
			selectValue: (state: State) => Value,
			isSameValue: IsSame<Value> = Object.is,
		) {
			return function useStoreSelector(): [Value, Setter<State>] {
				const value = useSelectedValue(getRequiredInitialState, selectValue, isSameValue);
				const setStore = useSetStore();
				return [value, setStore];
			};
		},
		useStoreSubscription,
	};
}
