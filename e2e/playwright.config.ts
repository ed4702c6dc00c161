import { defineConfig } from "@playwright/test";

/** `npm run e2e` starts the app and says here where it is. */
const { APP, CHROMIUM, CI, WALK_WORKERS } = process.env;

export default defineConfig({
	testDir: ".",
	fullyParallel: true,
	workers: Number(WALK_WORKERS ?? 4),
	forbidOnly: Boolean(CI),
	// A busy machine may fail a walk that is right; `npm test` names it at its end.
	retries: CI ? 1 : 0,
	reporter: [["list"]],
	timeout: 120_000,
	expect: { timeout: 15_000 },
	use: {
		baseURL: APP,
		viewport: { width: 390, height: 844 },
		hasTouch: true,
		locale: "en-US",
		timezoneId: "America/Boise",
		screenshot: "only-on-failure",
		launchOptions: {
			executablePath: CHROMIUM,
			// A camera that shows a moving picture, and no question about it. Calls stay on this machine.
			args: [
				"--use-fake-device-for-media-stream",
				"--use-fake-ui-for-media-stream",
				"--allow-loopback-in-peer-connection",
			],
		},
	},
});
