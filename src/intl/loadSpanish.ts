let spanishTextsById: Record<string, string> | undefined;
let loading: Promise<void> | undefined;

/** The Spanish texts; undefined until loaded. Only Spanish-speaking users load them. */
export const getSpanishTexts = (): Record<string, string> | undefined => spanishTextsById;

/** Never rejects: if the texts can't be loaded, the app stays in English until the next start. */
export function loadSpanish(): Promise<void> {
	loading ??= import("./spanishTexts").then(
		({ spanishTexts }) => {
			spanishTextsById = spanishTexts;
		},
		() => {
			spanishTextsById = {};
		},
	);
	return loading;
}
