type LoadScript = (address: string) => Promise<void>;

/**
 * Code shared by several screens is in one file. The built page preloads it without running it, so that the first
 * screen needn't wait. It must run before the first script that needs it. The page lists the scripts that don't, by the
 * ends of their names.
 */
export function loadSharedScriptFirst(): void {
	const link = document.querySelector("link[data-shared]");
	const sharedScript = link?.getAttribute("href");
	const independentScripts = link?.getAttribute("data-not-for")?.match(/\w+/g) ?? [];
	const page = globalThis as unknown as Record<string, LoadScript>;
	const loaderName = Object.keys(page).find((key) => key.endsWith("__loadBundleAsync"));
	const loadScript = loaderName && page[loaderName];
	if (!sharedScript || !loadScript) return;
	page[loaderName] = async (address) => {
		if (!independentScripts.some((end) => address.endsWith(`${end}.js`)))
			await loadScript(sharedScript);
		return loadScript(address);
	};
}
