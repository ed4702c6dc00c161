const SILENCED_WARNING = "Non-serializable values were found in the navigation state";

/** Silences a warning: parameters may be dates and callbacks, since the navigation state is never stored. */
export function allowAnyParams(): void {
	if (__DEV__) {
		// biome-ignore-start lint/suspicious/noConsole: only this one warning is left out
		const { warn } = console;
		console.warn = (...details: unknown[]) => {
			const [text] = details;
			if (typeof text !== "string" || !text.startsWith(SILENCED_WARNING)) warn(...details);
		};
		// biome-ignore-end lint/suspicious/noConsole: as above
	}
}
