/** Resolves when the phone or browser is idle. Test environments have no `requestIdleCallback`. */
export const waitUntilIdle = () =>
	new Promise<void>((resolve) => {
		if (typeof requestIdleCallback === "function") {
			requestIdleCallback(() => resolve(), { timeout: 5000 });
		} else {
			setTimeout(resolve, 100);
		}
	});
