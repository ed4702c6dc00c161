// Builds the app for a phone, starts it there and lets it follow your edits:
//   npm run android               an emulator, or a phone on a cable
//   npm run ios                   a simulator
//   … -- --lan                    a phone that can only reach this computer over the network
// Other options are passed to Expo's own command, such as --device.
import { spawnSync } from "node:child_process";
import { networkInterfaces } from "node:os";
import { bundler, bundlerSettings } from "./lib/bundler.mjs";
import { installPackages } from "./lib/packages.mjs";
import { adviseOnMissingTools, canRun } from "./lib/phoneBuildTools.mjs";
import { endOnSignal, giveUp } from "./lib/processes.mjs";
import { startService, USUAL_SERVICE_PORT } from "./lib/standInService.mjs";

const [platform, ...options] = process.argv.slice(2);
const isForNetwork = options.includes("--lan");
const expoOptions = options.filter((option) => option !== "--lan");

/** Uses the service that already runs here, or starts one that ends with this script. */
async function provideService() {
	if (isForNetwork) return startService({ HOST: "0.0.0.0" });
	const runningService = `http://127.0.0.1:${USUAL_SERVICE_PORT}`;
	const isRunning = await fetch(`${runningService}/api`).then(
		() => true,
		() => false,
	);
	return isRunning ? { service: runningService, people: [] } : startService();
}

/** This computer's address in its network. */
function findOwnAddress() {
	const addresses = Object.values(networkInterfaces()).flat();
	const own = addresses.find(({ family, internal }) => family === "IPv4" && !internal);
	return own?.address ?? giveUp("This computer is in no network.");
}

/** On an Android phone "127.0.0.1" means the phone itself, so the port is forwarded to this computer. */
function forwardPort(port) {
	if (!canRun("adb", "reverse", `tcp:${port}`, `tcp:${port}`))
		console.log("No phone or emulator is connected yet. Once one is, start this again.");
}

if (platform !== "android" && platform !== "ios")
	giveUp("Usage: run-phone.mjs android|ios [--lan] [options of Expo]");
const advice = adviseOnMissingTools(platform);
if (advice) giveUp(`${advice} docs/phone.md says what else is needed.`);

endOnSignal({ exitCode: 0 });
await installPackages();
const { service, people } = await provideService();
const { port } = new URL(service);
const host = isForNetwork ? findOwnAddress() : "127.0.0.1";
if (isForNetwork)
	console.log(
		`\nThe stand-in service listens at http://${host}:${port} to everybody in this network, without any protection.\n`,
	);
else if (platform === "android") forwardPort(port);
for (const { name, email, password } of people) console.log(`${name}: ${email}, ${password}`);

const { status } = spawnSync(process.execPath, [bundler, `run:${platform}`, ...expoOptions], {
	stdio: "inherit",
	env: {
		...process.env,
		...bundlerSettings(),
		EXPO_OFFLINE: undefined,
		EXPO_UNSTABLE_HEADLESS: undefined,
		EXPO_PUBLIC_HTTP_ENDPOINT: `http://${host}:${port}`,
		EXPO_PUBLIC_WS_ENDPOINT: `ws://${host}:${port}`,
		EXPO_PUBLIC_REALTIME_API_HOST: `http://${host}:${port}`,
	},
});
process.exit(status ?? 1);
