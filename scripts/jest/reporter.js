const { DefaultReporter } = require("@jest/reporters");

/** Names only the files in which something failed, was tried again or printed something. */
module.exports = class extends DefaultReporter {
	printTestFileHeader(path, config, result) {
		const isSilent =
			!result.testExecError &&
			!result.numFailingTests &&
			!result.console?.length &&
			!result.testResults.some(({ retryReasons }) => retryReasons?.length);
		if (!isSilent) super.printTestFileHeader(path, config, result);
	}
};
