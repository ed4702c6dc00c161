import { isLanguageProperty, NativeModule, simulateNativeObject } from "./nativeObject.mjs";

/** Modules of development builds and of over-the-air updates, which a release doesn't have. */
const MISSING_MODULES = new Set(["ExpoUpdates", "ExpoGo", "EXDevLauncher", "ExpoDevMenu"]);

/** Telemetry services, all of whose methods return promises. */
const PROMISE_MODULES = /^(Dd(Sdk|Rum|Logs|SessionReplay)|NativeRNFBTurbo\w+)$/;

/** What a method returns that the phone doesn't simulate. */
function defaultResult(moduleName, methodName) {
	if (PROMISE_MODULES.test(moduleName)) return Promise.resolve();
	if (methodName === "getConstants") return {};
	return methodName.endsWith("Async") ? Promise.resolve() : undefined;
}

/**
 * Returns a function that finds a native module by its name, if the phone's build links it. `simulatedMethods` has the
 * methods whose results matter, by module. Calls of all others are added to `calls`.
 */
export function createModuleFinder(simulatedMethods, linkedModules, calls) {
	const modules = new Map();

	function createModule(moduleName) {
		const members = Object.assign(new NativeModule(), simulatedMethods[moduleName]);
		return simulateNativeObject(members, (methodName, args) => {
			calls.push({ name: `${moduleName}.${methodName}`, args });
			return defaultResult(moduleName, methodName);
		});
	}

	return (moduleName) => {
		if (isLanguageProperty(moduleName) || MISSING_MODULES.has(moduleName)) return undefined;
		if (!linkedModules.has(moduleName)) return undefined;
		if (!modules.has(moduleName)) modules.set(moduleName, createModule(moduleName));
		return modules.get(moduleName);
	};
}
