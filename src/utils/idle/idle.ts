/** Browsers and phones tell when they have nothing to do; a test's environment doesn't. */
export const idle = () =>
	new Promise<void>((resolve) => {
		if (typeof requestIdleCallback === "function") {
			requestIdleCallback(() => resolve(), { timeout: 5000 });
		} else {
			setTimeout(resolve, 100);
		}
	});
