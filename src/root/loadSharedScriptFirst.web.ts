type LoadScript = (address: string) => Promise<void>;

/**
 * What several screens share stands in one file, which the built page names but doesn't run, so that
 * the first screen needn't wait for it. It has to run before the first script that needs it; the page
 * lists those that don't, by the ends of their names.
 */
export function loadSharedScriptFirst(): void {
	const link = document.querySelector("link[data-shared]");
	const shared = link?.getAttribute("href");
	const notFor = link?.getAttribute("data-not-for")?.match(/\w+/g) ?? [];
	const page = globalThis as unknown as Record<string, LoadScript>;
	const name = Object.keys(page).find((key) => key.endsWith("__loadBundleAsync"));
	const load = name && page[name];
	if (!shared || !load) return;
	page[name] = async (address) => {
		if (!notFor.some((end) => address.endsWith(`${end}.js`))) await load(shared);
		return load(address);
	};
}
