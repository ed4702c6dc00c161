const { testEnvironment } = require("jest-expo/jest-preset");

const Environment = require(testEnvironment);

// A worker's clean-up takes longer than Jest waits, and Jest then reports a leak.
if (process.send) process.once("exit", () => process.exit());

/**
 * Clears a file's timers when its tests are over, also those started in `afterAll`, and blocks new ones. A
 * timer that fired later would find half of the app gone and make the next file fail: e.g. a socket may close
 * only then and try to reconnect.
 */
module.exports = class extends Environment {
	constructor(...args) {
		super(...args);
		this.runningTimers = new Set();
		for (const name of ["setTimeout", "setInterval"]) {
			const startTimer = this.global[name];
			this.global[name] = (...timerArgs) => {
				const timer = startTimer(...timerArgs);
				if (this.areTestsOver) clearTimeout(timer);
				else this.runningTimers.add(timer);
				return timer;
			};
		}
	}

	async teardown() {
		this.areTestsOver = true;
		for (const timer of this.runningTimers) clearTimeout(timer);
		await super.teardown();
	}
};
