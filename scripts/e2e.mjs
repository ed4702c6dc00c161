// Walks through the built app in a real browser:
//   npm run e2e                               all of them
//   npm run e2e -- team --headed              what Playwright takes: part of a name, options
//   DIST=FOLDER npm run e2e                   a build that is there already
import { startApp } from "./lib/app.mjs";
import { provideBrowser } from "./lib/browser.mjs";
import { installPackages } from "./lib/packages.mjs";
import { endOnSignal, giveUp, launch } from "./lib/processes.mjs";

endOnSignal();
await installPackages();
const CHROMIUM = await provideBrowser();
const { DIST } = process.env;
const { app, service, end } = await startApp(DIST ? ["--dist", DIST, "--no-build"] : []).catch(
	(error) => giveUp(error.message),
);
const walks = await launch(
	"node",
	[
		"node_modules/@playwright/test/cli.js",
		...["test", "--config", "e2e/playwright.config.ts", ...process.argv.slice(2)],
	],
	{ env: { APP: app, SERVICE: service, CHROMIUM }, onLine: (line) => console.log(line) },
).ended;
await end();
process.exitCode = walks.ok ? 0 : 1;
