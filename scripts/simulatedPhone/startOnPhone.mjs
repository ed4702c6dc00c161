import { setTimeout as sleep } from "node:timers/promises";
import { SimulatedPhone } from "./SimulatedPhone.mjs";

const START_TIMEOUT_MS = 20_000;
/** Effects of the first render may fail as well, so the app runs for a moment after it. */
const FIRST_EFFECTS_MS = 1500;

/** A library calls this method to find out whether it is available, and reports that it isn't. */
const EXPECTED_ERROR = "getViewManagerConfig('getConstants')";

/** Comments and indentation, which bytecode doesn't contain. */
const COMMENTS_AND_INDENTATION = /^\s*(\/\/.*|\/?\*.*)?/gm;

/** Replaces the settings that were written into the script when it was built. */
function replaceBuildSettings(script, buildSettings) {
	let result = script;
	for (const [name, value] of Object.entries(buildSettings))
		result = result.replace(new RegExp(`\\b${name}: "[^"]*"`), `${name}: "${value}"`);
	return result;
}

/** Makes the script call `onModuleRun` with the code of each of its modules that runs. */
function reportModules(script) {
	const bundlerRuntime = script.split(/^__d\(/m, 1)[0];
	const reportingDefine = `{
		const define = globalThis.__d;
		globalThis.__d = (module, ...others) =>
			define(function (...args) { onModuleRun(String(module)); return module.apply(this, args); }, ...others);
	}`;
	return `${bundlerRuntime}${reportingDefine}\n${script.slice(bundlerRuntime.length)}`;
}

/**
 * Starts the script on a phone that has the native modules with the names `linkedModules`. Resolves a moment after
 * `isReady` accepts the texts on the screen, with these texts and with how much of the script ran before. Rejects if the
 * script throws, or if the texts don't appear in time. Options:
 * - `isReady`: without it the phone starts the script in the background, where nothing is rendered
 * - `interact`: what happens once the texts are on the screen. It gets the `SimulatedPhone`
 * - `storedValues`, `secrets`: what the key-value store and the keychain contain
 * - `notificationPress`: the press on a notification that started the app, as the native side reports it
 * - `buildSettings`: the build's settings
 * - `remoteConfiguration`: the settings that Firebase sends
 * - `isOnline`
 * - `language`: the phone's language, as two letters
 */
export function startOnPhone(script, linkedModules, options) {
	const { isReady, interact, buildSettings = {}, ...phoneOptions } = options;
	const isInBackground = !isReady;
	return new Promise((resolve, reject) => {
		const scriptRun = { modules: 0, bytes: 0 };
		/** How much of the script had run when the app was ready. */
		let scriptRunBefore;
		async function finishStart() {
			if (scriptRunBefore) return;
			scriptRunBefore = { ...scriptRun };
			await sleep(FIRST_EFFECTS_MS);
			await interact?.(phone);
			resolve({ visibleTexts: phone.visibleTexts, scriptRunBefore });
		}

		const onError = (message) => {
			if (!phone.hasCrashed && !message.includes(EXPECTED_ERROR)) reject(new Error(message));
		};
		process.once("uncaughtException", (error) => onError(error.stack));
		process.once("unhandledRejection", (error) => onError(error?.stack ?? String(error)));

		const phone = new SimulatedPhone(linkedModules, {
			...phoneOptions,
			isInBackground,
			onError,
			onRender(texts) {
				if (isReady?.(texts)) finishStart().catch(reject);
			},
		});
		setTimeout(() => {
			const content = phone.visibleTexts.join(" · ") || "nothing";
			reject(new Error(`The screen only shows: ${content}`));
		}, START_TIMEOUT_MS);

		phone.setGlobal("onModuleRun", (code) => {
			scriptRun.modules++;
			scriptRun.bytes += code.replace(COMMENTS_AND_INDENTATION, "").length;
		});
		phone.runCode(reportModules(replaceBuildSettings(script, buildSettings)), "app.js");
		if (isInBackground) {
			finishStart().catch(reject);
			return;
		}
		const appRegistry = phone.getScriptModule("AppRegistry");
		appRegistry.runApplication("main", { rootTag: 1, initialProps: {}, fabric: true });
	});
}
