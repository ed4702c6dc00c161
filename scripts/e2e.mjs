// Walks through the built app in a real browser:
//   npm run e2e                               all of them
//   npm run e2e -- team --headed              what Playwright takes: part of a file's name, options
//   DIST=FOLDER npm run e2e                   an existing build
//   TODAY="2027-02-28 09:30" npm run e2e      at another moment, in the business's time zone
//   APP=http://… SERVICE=http://… npm run e2e a running app, such as that of `npm start`
import { rmSync } from "node:fs";
import { startApp } from "./lib/app.mjs";
import { provideBrowser } from "./lib/browser.mjs";
import { setClock } from "./lib/clock.mjs";
import { installPackages } from "./lib/packages.mjs";
import { endOnSignal, giveUp, launch } from "./lib/processes.mjs";

const { APP, SERVICE, DIST, TODAY = "2026-10-15 09:30" } = process.env;

/** The addresses of a running app and its service, or of new ones. */
async function provideApp() {
	// A running app keeps its own machine's time.
	if (APP && SERVICE) return { app: APP, service: SERVICE, end: () => undefined };
	await setClock(TODAY);
	const options = DIST ? ["--dist", DIST, "--no-build"] : [];
	return startApp(options).catch((error) => giveUp(error.message));
}

/** Playwright's arguments for those of this script: parts of files' names first, then options. */
function playwrightArguments(args) {
	const firstOption = args.findIndex((arg) => arg.startsWith("-"));
	const optionsStart = firstOption < 0 ? args.length : firstOption;
	// Playwright compares a name with the whole path: in a checkout below a folder called "task", "task" would start all
	// walks.
	const files = args
		.slice(0, optionsStart)
		.map((name) => (name.includes("/") ? name : `/e2e/[^/]*${name}`));
	return [...files, ...args.slice(optionsStart)];
}

endOnSignal();
await installPackages();
const CHROMIUM = await provideBrowser();
const { app, service, end } = await provideApp();
// Playwright empties its output folder first, so each run needs its own.
const picturesFolder = `test-results/${process.pid}`;
const { ok } = await launch(
	"node",
	[
		"node_modules/@playwright/test/cli.js",
		"test",
		"--config",
		"e2e/playwright.config.ts",
		"--output",
		picturesFolder,
		...playwrightArguments(process.argv.slice(2)),
	],
	{ env: { APP: app, SERVICE: service, CHROMIUM }, onLine: (line) => console.log(line) },
).ended;
await end();
if (ok) rmSync(picturesFolder, { recursive: true, force: true });
process.exitCode = ok ? 0 : 1;
