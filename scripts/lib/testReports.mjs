import { relative } from "node:path";

const isFailed = ({ status }) => status === "failed";

/**
 * Adds up Jest's reports for each file. Of a file that was run twice, the second run counts. `flaky` lists what only
 * passed then, with the first failure.
 */
export function summarizeUnitTests(firstRun, secondRun = []) {
	const secondResults = new Map(secondRun.map((file) => [file.name, file]));
	const finalResults = firstRun.map((file) => secondResults.get(file.name) ?? file);
	const tests = finalResults.flatMap(({ assertionResults }) => assertionResults);
	// A file that can't be loaded counts as one failure, since its tests are unknown.
	const unloadedFiles = finalResults.filter(
		(file) => isFailed(file) && !file.assertionResults.length,
	);
	const passedAtSecondTry = firstRun.filter(
		(file) => isFailed(file) && !isFailed(secondResults.get(file.name) ?? file),
	);
	return {
		passed: tests.filter(({ status }) => status === "passed").length,
		failed: tests.filter(isFailed).length + unloadedFiles.length,
		flaky: passedAtSecondTry.map(({ name, message }) => `${relative("", name)}\n${message.trim()}`),
	};
}

/** The walks in a part of Playwright's report that needed a second try, each with what had stopped the first. */
function findFlakyWalks({ suites = [], specs = [] }) {
	const flakyWalks = [];
	for (const { file, title, tests } of specs)
		for (const { status, results } of tests)
			if (status === "flaky") flakyWalks.push(`${file} › ${title}\n${results[0].error?.message}`);
	return [...flakyWalks, ...suites.flatMap(findFlakyWalks)];
}

/** Adds up Playwright's report. */
export function summarizeWalks(report) {
	const { stats, errors = [] } = report;
	return {
		passed: stats.expected + stats.flaky,
		failed: stats.unexpected + errors.length,
		flaky: findFlakyWalks(report),
	};
}
