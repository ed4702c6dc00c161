type LoadScript = (address: string) => Promise<void>;

/** Holds texts only. */
const STANDS_ALONE = /spanishTexts/;

/**
 * What several screens share stands in one file, which the built page names but doesn't run, so that
 * the first screen needn't wait for it. It has to run before the first screen that loads later.
 */
export function loadSharedScriptFirst(): void {
	const shared = document.querySelector("link[data-shared]")?.getAttribute("href");
	const page = globalThis as unknown as Record<string, LoadScript>;
	const name = Object.keys(page).find((key) => key.endsWith("__loadBundleAsync"));
	const load = name && page[name];
	if (!shared || !load) return;
	page[name] = async (address) => {
		if (!STANDS_ALONE.test(address)) await load(shared);
		return load(address);
	};
}
