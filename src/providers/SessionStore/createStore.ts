type Listener = () => void;
type Update<State> = State | ((state: State) => State);
export type Setter<State> = (update: Update<State>) => void;

const EVERY_KEY = "*";

/** State that screens share by key, without redrawing what lies between them. */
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

		/** With `initial` an absent entry begins to exist. */
		getState<State>(key: string, initial?: State): State {
			if (initial !== undefined && !entries.has(key)) {
				entries.set(key, initial);
				// Later: somebody may be drawing just now.
				setTimeout(() => notify(key), 0);
			}
			return entries.get(key) as State;
		},

		subscribe:
			(key: string = EVERY_KEY) =>
			(listener: Listener) => {
				// An entry of its own: the same function may listen twice.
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
