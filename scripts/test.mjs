// Runs all checks and tests, on a fresh clone too: installs missing packages, checks the code, runs the tests,
// builds the app for the browser and both phones, walks through it and measures it.
import { readFileSync } from "node:fs";
import { availableParallelism } from "node:os";
import { join } from "node:path";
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
/** Walks that only passed at the second try, which exists if CI is set. They are listed at the end. */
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

/** Runs tests, then adds up the results they wrote; a runner that wrote none counts as a failure. */
async function runTests(args, env, file, read) {
	const outcome = await run(args, env).catch((error) => error);
	let result = { passed: 0, failed: 1 };
	try {
		result = read(JSON.parse(readFileSync(file, "utf8")));
	} catch {
		// The runner's own error says what happened.
	}
	totals.passed += result.passed;
	totals.failed += result.failed;
	secondTries.push(...(result.flaky ?? []));
	if (outcome instanceof Error) throw outcome;
	return `  ${result.passed} passed`;
}

function unitTests() {
	const results = join(folder, "unit.json");
	return runTests(
		["node_modules/jest/bin/jest.js", "--json", "--outputFile", results],
		{},
		results,
		(r) => ({
			passed: r.numPassedTests,
			// A file that can't be loaded counts as one failure, since its tests are unknown.
			failed: r.numFailedTests + r.numRuntimeErrorTestSuites,
		}),
	);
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

function walks() {
	const results = join(folder, "walks.json");
	// Walks wait half of the time, so there may be many at once.
	const { WALK_WORKERS = Math.min(6, availableParallelism()) } = process.env;
	return runTests(
		["scripts/e2e.mjs", "--reporter=list,json", "--retries=1"],
		{ DIST: web, WALK_WORKERS, PLAYWRIGHT_JSON_OUTPUT_NAME: results },
		results,
		({ stats, errors, suites }) => ({
			passed: stats.expected + stats.flaky,
			failed: stats.unexpected + errors.length,
			flaky: flakyOf({ suites }),
		}),
	);
}

async function phoneSteps() {
	if (!(await step("Android and iOS scripts", () => bundlePhones(phone)))) return false;
	const [hasBytecode] = await Promise.all([
		step("Their bytecode", () => compilePhones(phone)),
		step("Start on a pretended phone", () => run(["scripts/start-phone.mjs", phone])),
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
	step("Names and texts that nobody needs", () => run(["scripts/unused.mjs"])),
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
