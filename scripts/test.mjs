// Runs all checks and tests, on a fresh clone too: installs missing packages, checks the code, runs the tests,
// builds the app for the browser and both phones, walks through it and measures it.
import { existsSync, readFileSync } from "node:fs";
import { availableParallelism } from "node:os";
import { join, relative } from "node:path";
import { bundlePhones, compilePhones } from "./build-phone.mjs";
import { buildWeb } from "./build-web.mjs";
import { provideBrowser } from "./lib/browser.mjs";
import { installPackages } from "./lib/packages.mjs";
import { endOnSignal, launch, temporaryFolder } from "./lib/processes.mjs";

endOnSignal();
const folder = temporaryFolder("test");
const web = join(folder, "web");
const phone = join(folder, "phone");

const failures = [];
const totals = { passed: 0, failed: 0 };
/** Walks and files of unit tests that only passed at the second try. They are listed at the end. */
const secondTries = [];

async function runStep(name, work) {
	const started = performance.now();
	const tell = (mark, more) => {
		const seconds = ((performance.now() - started) / 1000).toFixed(0);
		console.log(`${mark} ${name} (${seconds} s)${more ? `\n${more}\n` : ""}`);
	};
	try {
		tell("✓", await work());
		return true;
	} catch (error) {
		failures.push(name);
		tell("✗", error.message);
		return false;
	}
}

/** With fewer cores, tests run into their time limits if steps run in parallel. */
const hasManyCores = availableParallelism() >= 8;
let last = Promise.resolve();

/**
 * Runs one step and prints its result, on a small machine after the steps before it. Resolves with whether it
 * succeeded, for the steps that depend on it.
 */
function step(name, work) {
	last = hasManyCores ? runStep(name, work) : last.then(() => runStep(name, work));
	return last;
}

async function run(args, env) {
	const { ok, output, reason } = await launch("node", args, { env }).ended;
	if (!ok) throw new Error(`${output.replace(/^PASS .*\n/gm, "").trim()}\n(${reason})`);
	return output;
}

/** Runs tests and reads the report that they write, if the runner gets that far. */
async function runTests(args, env, file) {
	const outcome = await run(args, env).catch((error) => error);
	const report = existsSync(file) ? JSON.parse(readFileSync(file, "utf8")) : undefined;
	return { outcome, report };
}

/** Adds up the results of tests. A runner that reports nothing counts as one failure. */
function conclude(outcome, { passed = 0, failed = 0, flaky = [] }) {
	const hasFailed = outcome instanceof Error;
	totals.passed += passed;
	totals.failed += failed || Number(hasFailed);
	secondTries.push(...flaky);
	if (hasFailed) throw outcome;
	return `  ${passed} passed`;
}

const isFailed = ({ status }) => status === "failed";

/** Files that fail get a second try by themselves after all others, as walks do. */
async function unitTests() {
	const jest = (name, ...more) => {
		const file = join(folder, name);
		const args = ["node_modules/jest/bin/jest.js", "--json", "--outputFile", file, ...more];
		return runTests(args, {}, file);
	};
	let { outcome, report } = await jest("unit.json");
	let files = report?.testResults ?? [];
	const failed = files.filter(isFailed);
	if (failed.length) {
		const names = failed.map(({ name }) => name);
		({ outcome, report } = await jest("again.json", "--runInBand", "--runTestsByPath", ...names));
		const again = new Map(report?.testResults.map((file) => [file.name, file]));
		files = files.map((file) => again.get(file.name) ?? file);
	}
	const stillFailed = files.filter(isFailed);
	const tests = files.flatMap(({ assertionResults }) => assertionResults);
	return conclude(outcome, {
		passed: tests.filter(({ status }) => status === "passed").length,
		// A file that can't be loaded counts as one failure, since its tests are unknown.
		failed:
			tests.filter(isFailed).length +
			stillFailed.filter(({ assertionResults }) => !assertionResults.length).length,
		flaky: failed
			.filter(({ name }) => !stillFailed.some((file) => file.name === name))
			.map(({ name, message }) => `${relative("", name)}\n${message.trim()}`),
	});
}

/** The walks of Playwright's report that needed a second try, each with what had stopped the first. */
const flakyOf = ({ suites = [], specs = [] }) => [
	...specs.flatMap(({ file, title, tests }) =>
		tests
			.filter(({ status }) => status === "flaky")
			.map(({ results: [first] }) => `${file} › ${title}\n${first.error?.message}`),
	),
	...suites.flatMap(flakyOf),
];

async function walks() {
	const file = join(folder, "walks.json");
	// Walks wait half of the time, so there may be many at once.
	const { WALK_WORKERS = Math.min(6, availableParallelism()) } = process.env;
	const { outcome, report } = await runTests(
		["scripts/e2e.mjs", "--reporter=list,json", "--retries=1"],
		{ DIST: web, WALK_WORKERS, PLAYWRIGHT_JSON_OUTPUT_NAME: file },
		file,
	);
	const { stats, errors = [] } = report ?? {};
	return conclude(outcome, {
		passed: stats && stats.expected + stats.flaky,
		failed: stats && stats.unexpected + errors.length,
		flaky: report && flakyOf(report),
	});
}

async function phoneSteps() {
	if (!(await step("Android and iOS scripts", () => bundlePhones(phone)))) return false;
	const [hasBytecode] = await Promise.all([
		step("Their bytecode", () => compilePhones(phone)),
		step("Start on a simulated phone", () => run(["scripts/start-phone.mjs", phone])),
	]);
	return hasBytecode;
}

await installPackages();
await provideBrowser();

// Walks may time out on a busy machine. So everything that needs no browser runs first, as much in parallel as
// 8 cores and 24 GB can hold. The measurements at the end need the machine for themselves, too.
const webBuild = step("Web build", () => buildWeb(web));
await Promise.all([
	step("Types, lint, boundaries and generated files", () => run(["scripts/check.mjs"])),
	step("Names and texts that nobody needs", () => run(["scripts/unusedNames.mjs"])),
]);
const [hasPhone] = await Promise.all([
	phoneSteps(),
	step("Unit and screen tests", unitTests),
	step("Android and iOS projects", () => run(["scripts/phone/projects.mjs"])),
]);
const hasWeb = await webBuild;
if (hasWeb) await step("Walks through the app", walks);
if (hasWeb && hasPhone)
	await step("Measurements", () => run(["scripts/bench.mjs"], { DIST: web, PHONE_DIST: phone }));

if (secondTries.length) console.log(`\nNot at the first try:\n${secondTries.join("\n")}`);
console.log(failures.length ? `\nFailed: ${failures.join("; ")}` : "\nAll of it holds.");
console.log(`${totals.passed} passed, ${totals.failed} failed`);
process.exitCode = failures.length ? 1 : 0;
