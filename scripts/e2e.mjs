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

endOnSignal();
await installPackages();
const CHROMIUM = await provideBrowser();
const { APP, SERVICE, DIST, TODAY = "2026-10-15 09:30" } = process.env;
// A running app keeps its own machine's time.
if (!(APP && SERVICE)) await setClock(TODAY);
const { app, service, end } =
	APP && SERVICE
		? { app: APP, service: SERVICE, end: () => undefined }
		: await startApp(DIST ? ["--dist", DIST, "--no-build"] : []).catch((error) =>
				giveUp(error.message),
			);

const words = process.argv.slice(2);
const firstOption = words.findIndex((word) => word.startsWith("-"));
const names = firstOption < 0 ? words : words.slice(0, firstOption);
const options = words.slice(names.length);
// Playwright compares a name with the whole path: in a checkout below a folder called "task", "task" would start all
// walks.
const files = names.map((name) => (name.includes("/") ? name : `/e2e/[^/]*${name}`));
// Playwright empties its output folder first, so each run needs its own.
const pictures = `test-results/${process.pid}`;
const walks = await launch(
	"node",
	[
		"node_modules/@playwright/test/cli.js",
		...["test", "--config", "e2e/playwright.config.ts", "--output", pictures],
		...files,
		...options,
	],
	{ env: { APP: app, SERVICE: service, CHROMIUM }, onLine: (line) => console.log(line) },
).ended;
await end();
if (walks.ok) rmSync(pictures, { recursive: true, force: true });
process.exitCode = walks.ok ? 0 : 1;
