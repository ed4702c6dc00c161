// Tests that talk to the service need Node.js's own network functions: React Native's test set-up
// replaces them with stand-ins that never send anything. Used by a comment at a test's head:
//   /** @jest-environment ./service/testEnvironment.js */
const { testEnvironment } = require("jest-expo/jest-preset");

const Environment = require(testEnvironment);
const names = ["fetch", "Headers", "Request", "Response", "FormData", "Blob", "AbortController"];

module.exports = class extends Environment {
	constructor(...given) {
		super(...given);
		this.own = names.map((name) => [name, this.global[name]]);
		const { setTimeout } = this.global;
		this.timers = [];
		this.global.setTimeout = Object.assign((...timer) => {
			const started = setTimeout(...timer);
			this.timers.push(started);
			return started;
		}, setTimeout);
	}

	/** What a file has left waiting, such as a socket's next try, would run in the middle of the next one. */
	async teardown() {
		for (const timer of this.timers) clearTimeout(timer);
		await super.teardown();
	}

	/** The first event after the set-up files have run. */
	async handleTestEvent({ name: event }) {
		if (event !== "setup") return;
		for (const [name, value] of this.own)
			Object.defineProperty(this.global, name, { value, configurable: true, writable: true });
	}
};
