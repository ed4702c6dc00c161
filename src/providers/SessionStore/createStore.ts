type Listener = () => void;
type Update<State> = State | ((state: State) => State);
export type Setter<State> = (update: Update<State>) => void;

const EVERY_KEY = "*";

/** A store for state that screens share by key. Components between them aren't re-rendered. */
export function createStore() {
	const entries = new Map<string, unknown>();
	let listeners = new Map<string, Listener[]>();

	const notify = (key: string) => {
		const heard = [...(listeners.get(key) ?? []), ...(listeners.get(EVERY_KEY) ?? [])];
		for (const listener of heard) listener();
	};

	return {
		setState:
			<State>(key: string): Setter<State> =>
			(update) => {
				const next =
					typeof update === "function"
						? (update as (state: State) => State)(entries.get(key) as State)
						: update;
				entries.set(key, next);
				notify(key);
			},

		/** Creates a missing entry if `initial` is given. */
		getState<State>(key: string, initial?: State): State {
			if (initial !== undefined && !entries.has(key)) {
				entries.set(key, initial);
				// Deferred, since this may be called during rendering.
				setTimeout(() => notify(key), 0);
			}
			return entries.get(key) as State;
		},

		subscribe:
			(key: string = EVERY_KEY) =>
			(listener: Listener) => {
				// Wrapped, since the same function may subscribe twice.
				const entry = () => listener();
				listeners.set(key, [...(listeners.get(key) ?? []), entry]);
				return () => {
					listeners.set(
						key,
						(listeners.get(key) ?? []).filter((other) => other !== entry),
					);
				};
			},

		clear(key?: string): void {
			if (key === undefined) entries.clear();
			else entries.delete(key);
		},

		reset(): void {
			entries.clear();
			listeners = new Map();
		},
	};
}

export type Store = ReturnType<typeof createStore>;
