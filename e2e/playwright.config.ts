import { defineConfig } from "@playwright/test";
import { BUSINESS_TIME_ZONE } from "./businessTime";

/** `npm run e2e` starts the app and passes its address. */
const { APP, CHROMIUM, CI, WALK_WORKERS } = process.env;

export default defineConfig({
	testDir: ".",
	fullyParallel: true,
	workers: Number(WALK_WORKERS ?? 4),
	forbidOnly: Boolean(CI),
	// On a busy machine a correct walk may fail. `npm test` tries it once more, after the others, and names it at its end.
	retryStrategy: "isolated",
	reporter: [["list"]],
	timeout: 120_000,
	expect: { timeout: 15_000 },
	use: {
		baseURL: APP,
		viewport: { width: 390, height: 844 },
		hasTouch: true,
		locale: "en-US",
		timezoneId: BUSINESS_TIME_ZONE,
		screenshot: "only-on-failure",
		launchOptions: {
			executablePath: CHROMIUM,
			// A simulated camera, without a permission prompt. Calls stay on this machine.
			args: [
				"--use-fake-device-for-media-stream",
				"--use-fake-ui-for-media-stream",
				"--allow-loopback-in-peer-connection",
			],
		},
	},
});
