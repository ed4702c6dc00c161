// For tests about a phone far from home: `setTimeZone("America/Phoenix")` moves it. Tests can't do it
// themselves, since they see only a copy of the process. Used by a comment at a test's head:
//   /** @jest-environment ./scripts/jest/anyTimeZone.js */
const Environment = require("../../service/testEnvironment.js");

module.exports = class extends Environment {
	constructor(...given) {
		super(...given);
		this.home = process.env.TZ;
		this.global.setTimeZone = (zone) => {
			process.env.TZ = zone;
		};
	}

	async teardown() {
		if (this.home === undefined) delete process.env.TZ;
		else process.env.TZ = this.home;
		await super.teardown();
	}
};
