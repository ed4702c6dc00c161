const { testEnvironment } = require("jest-expo/jest-preset");

const Environment = require(testEnvironment);

// Tidying up a worker's memory takes longer than Jest waits for its end, and then it speaks of leaks.
if (process.send) process.once("exit", () => process.exit());

/**
 * A timer that fires when its file's tests are over finds half of the app gone, and takes the next file down
 * with it. Those that still wait by then, also what a file's own `afterAll` has started, are cleared, and none
 * begins later: a socket may close only now, and want to be opened again.
 */
module.exports = class extends Environment {
	constructor(...given) {
		super(...given);
		this.waiting = new Set();
		for (const name of ["setTimeout", "setInterval"]) {
			const start = this.global[name];
			this.global[name] = (...what) => {
				const timer = start(...what);
				if (this.isOver) clearTimeout(timer);
				else this.waiting.add(timer);
				return timer;
			};
		}
	}

	async teardown() {
		this.isOver = true;
		for (const timer of this.waiting) clearTimeout(timer);
		await super.teardown();
	}
};
