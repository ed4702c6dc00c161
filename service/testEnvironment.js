// Tests that talk to the service need Node.js's own network functions: React Native's test set-up
// replaces them with stand-ins that never send anything. Used by a comment at a test's head:
//   /** @jest-environment ./service/testEnvironment.js */
const Environment = require("../scripts/jest/environment");

const names = ["fetch", "Headers", "Request", "Response", "FormData", "Blob", "AbortController"];

module.exports = class extends Environment {
	constructor(...given) {
		super(...given);
		this.own = names.map((name) => [name, this.global[name]]);
	}

	/** The first event after the set-up files have run. */
	async handleTestEvent({ name: event }) {
		if (event !== "setup") return;
		for (const [name, value] of this.own)
			Object.defineProperty(this.global, name, { value, configurable: true, writable: true });
	}
};
