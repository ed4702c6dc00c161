type Listener = () => void;
type Updater<State> = (state: State) => State;
export type Setter<State> = (update: State | Updater<State>) => void;

const EVERY_KEY = "*";

/** A store for state that screens share by key. Components between them aren't re-rendered. */
export function createStore() {
	const entries = new Map<string, unknown>();
	const listenersByKey = new Map<string, Listener[]>();
	const getListeners = (key: string) => listenersByKey.get(key) ?? [];

	function notifyListeners(key: string): void {
		const listeners = [...getListeners(key), ...getListeners(EVERY_KEY)];
		for (const listener of listeners) listener();
	}

	return {
		/** Returns the function that sets the key's state. */
		setState<State>(key: string): Setter<State> {
			return (update) => {
				const isUpdater = typeof update === "function";
				const newState = isUpdater ? (update as Updater<State>)(entries.get(key) as State) : update;
				entries.set(key, newState);
				notifyListeners(key);
			};
		},

		/** Creates a missing entry if `initialState` is given. */
		getState<State>(key: string, initialState?: State): State {
			if (initialState !== undefined && !entries.has(key)) {
				entries.set(key, initialState);
				// Deferred, since this may be called during rendering.
				setTimeout(() => notifyListeners(key), 0);
			}
			return entries.get(key) as State;
		},

		/** Returns the function that adds a listener. That one returns a function that removes it again. */
		subscribe(key: string = EVERY_KEY) {
			return (listener: Listener) => {
				// Wrapped, since the same function may subscribe twice.
				const entry = () => listener();
				listenersByKey.set(key, [...getListeners(key), entry]);
				return () => {
					const otherListeners = getListeners(key).filter((other) => other !== entry);
					listenersByKey.set(key, otherListeners);
				};
			};
		},

		clear(key?: string): void {
			if (key === undefined) entries.clear();
			else entries.delete(key);
		},

		reset(): void {
			entries.clear();
			listenersByKey.clear();
		},
	};
}

export type Store = ReturnType<typeof createStore>;
