let texts: Record<string, string> | undefined;
let loading: Promise<void> | undefined;

/** Undefined until they are loaded; only those who read Spanish load them. */
export const loadedSpanish = (): Record<string, string> | undefined => texts;

/** Never rejects: if the texts can't be had, the app speaks English until the next start. */
export function loadSpanish(): Promise<void> {
	loading ??= import("./spanishTexts").then(
		({ spanishTexts }) => {
			texts = spanishTexts;
		},
		() => {
			texts = {};
		},
	);
	return loading;
}
