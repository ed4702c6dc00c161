/*
 * A timer that fires when its file's tests are over finds half of the app gone, and takes the next file down
 * with it. Those that still wait by then are cleared.
 */
const waiting = new Set();
for (const name of ["setTimeout", "setInterval"]) {
	const start = globalThis[name];
	globalThis[name] = (...what) => {
		const timer = start(...what);
		waiting.add(timer);
		return timer;
	};
}
afterAll(() => {
	for (const timer of waiting) clearTimeout(timer);
});
