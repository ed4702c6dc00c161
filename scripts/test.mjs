// Runs all checks and tests, on a fresh clone too: installs missing packages, checks the code, runs the tests,
// builds the app for the browser and both phones, walks through it and measures it.
import { existsSync, readFileSync } from "node:fs";
import { availableParallelism } from "node:os";
import { join } from "node:path";
import { bundlePhones, compilePhones } from "./build-phone.mjs";
import { buildWeb } from "./build-web.mjs";
import { provideBrowser } from "./lib/browser.mjs";
import { installPackages } from "./lib/packages.mjs";
import { endOnSignal, launch, temporaryFolder } from "./lib/processes.mjs";
import { summarizeUnitTests, summarizeWalks } from "./lib/testReports.mjs";

endOnSignal();
const folder = temporaryFolder("test");
const webFolder = join(folder, "web");
const phoneFolder = join(folder, "phone");

const failedSteps = [];
const totals = { passed: 0, failed: 0 };
/** Walks and files of unit tests that only passed at the second try. They are listed at the end. */
const secondTries = [];

/** Runs one step, and prints its result and what `run` returns. Resolves with whether it succeeded. */
async function runStep(name, run) {
	const startedAt = performance.now();
	const printResult = (mark, details) => {
		const seconds = ((performance.now() - startedAt) / 1000).toFixed(0);
		console.log(`${mark} ${name} (${seconds} s)${details ? `\n${details}\n` : ""}`);
	};
	try {
		printResult("✓", await run());
		return true;
	} catch (error) {
		failedSteps.push(name);
		printResult("✗", error.message);
		return false;
	}
}

/** With fewer cores, tests run into their time limits if steps run in parallel. */
const hasManyCores = availableParallelism() >= 8;
let previousStep = Promise.resolve();

/** Runs a step, on a small machine after the steps before it. Resolves with whether it succeeded. */
function step(name, run) {
	previousStep = hasManyCores ? runStep(name, run) : previousStep.then(() => runStep(name, run));
	return previousStep;
}

/** Resolves with the script's output. */
async function runNode(args, env) {
	const { ok, output, reason } = await launch("node", args, { env }).ended;
	if (!ok) throw new Error(`${output.replace(/^PASS .*\n/gm, "").trim()}\n(${reason})`);
	return output;
}

/** Runs tests, and reads the report that they write, if the runner gets that far. */
async function runTests(args, { env, reportFile }) {
	const error = await runNode(args, env).then(
		() => undefined,
		(failure) => failure,
	);
	const report = existsSync(reportFile) ? JSON.parse(readFileSync(reportFile, "utf8")) : undefined;
	return { error, report };
}

/** Adds up the results of tests. A runner that reports nothing counts as one failure. */
function addResults({ error, passed = 0, failed = 0, flaky = [] }) {
	totals.passed += passed;
	totals.failed += failed || (error ? 1 : 0);
	secondTries.push(...flaky);
	if (error) throw error;
	return `  ${passed} passed`;
}

function runJest(reportName, ...options) {
	const reportFile = join(folder, reportName);
	const args = ["node_modules/jest/bin/jest.js", "--json", "--outputFile", reportFile, ...options];
	return runTests(args, { reportFile });
}

/** Files that fail get a second try by themselves after all others, as walks do. */
async function runUnitTests() {
	const firstRun = await runJest("unit.json");
	const files = firstRun.report?.testResults ?? [];
	const failedFiles = files.filter(({ status }) => status === "failed").map(({ name }) => name);
	if (!failedFiles.length)
		return addResults({ error: firstRun.error, ...summarizeUnitTests(files) });
	const secondRun = await runJest("again.json", "--runInBand", "--runTestsByPath", ...failedFiles);
	return addResults({
		error: secondRun.error,
		...summarizeUnitTests(files, secondRun.report?.testResults),
	});
}

async function runWalks() {
	const reportFile = join(folder, "walks.json");
	// Walks wait half of the time, so there may be many at once.
	const { WALK_WORKERS = Math.min(6, availableParallelism()) } = process.env;
	const env = { DIST: webFolder, WALK_WORKERS, PLAYWRIGHT_JSON_OUTPUT_NAME: reportFile };
	const args = ["scripts/e2e.mjs", "--reporter=list,json", "--retries=1"];
	const { error, report } = await runTests(args, { env, reportFile });
	return addResults({ error, ...(report && summarizeWalks(report)) });
}

/** Resolves with whether there is bytecode to measure. */
async function runPhoneSteps() {
	const hasScripts = await step("Android and iOS scripts", () => bundlePhones(phoneFolder));
	if (!hasScripts) return false;
	const [hasBytecode] = await Promise.all([
		step("Their bytecode", () => compilePhones(phoneFolder)),
		step("Start on a simulated phone", () => runNode(["scripts/start-phone.mjs", phoneFolder])),
	]);
	return hasBytecode;
}

await installPackages();
await provideBrowser();

// Walks may time out on a busy machine. So everything that needs no browser runs first, as much in parallel as
// 8 cores and 24 GB can hold. The measurements at the end need the machine for themselves, too.
const webBuild = step("Web build", () => buildWeb(webFolder));
await Promise.all([
	step("Types, lint, boundaries and generated files", () => runNode(["scripts/check.mjs"])),
	step("Names and texts that nobody needs", () => runNode(["scripts/unusedNames.mjs"])),
]);
const [hasPhoneBuild] = await Promise.all([
	runPhoneSteps(),
	step("Unit and screen tests", runUnitTests),
	step("Android and iOS projects", () => runNode(["scripts/phone/projects.mjs"])),
]);
const hasWebBuild = await webBuild;
if (hasWebBuild) await step("Walks through the app", runWalks);
if (hasWebBuild && hasPhoneBuild) {
	const env = { DIST: webFolder, PHONE_DIST: phoneFolder };
	await step("Measurements", () => runNode(["scripts/bench.mjs"], env));
}

if (secondTries.length) console.log(`\nNot at the first try:\n${secondTries.join("\n")}`);
console.log(failedSteps.length ? `\nFailed: ${failedSteps.join("; ")}` : "\nAll of it holds.");
console.log(`${totals.passed} passed, ${totals.failed} failed`);
process.exitCode = failedSteps.length ? 1 : 0;
