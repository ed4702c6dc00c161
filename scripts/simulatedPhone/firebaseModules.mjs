/** Simulates Firebase's native modules: adds each call to `calls`, and returns `remoteConfiguration`. */
export function createFirebaseModules(calls, remoteConfiguration) {
	// The library's script lists the methods of each module, so it needs them by name.
	const createModule = (moduleName, methodNames, result) => {
		const methods = methodNames.map((methodName) => {
			const method = async (...args) => {
				calls.push({ name: `${moduleName}.${methodName}`, args });
				return result;
			};
			return [methodName, method];
		});
		return Object.fromEntries(methods);
	};
	const app = { appConfig: { name: "[DEFAULT]" }, options: {} };
	const configurationValues = Object.fromEntries(
		Object.entries(remoteConfiguration).map(([key, value]) => [key, { value, source: "remote" }]),
	);
	return {
		NativeRNFBTurboApp: {
			getConstants: () => ({ NATIVE_FIREBASE_APPS: [app], FIREBASE_RAW_JSON: "{}" }),
		},
		NativeRNFBTurboAnalytics: createModule("NativeRNFBTurboAnalytics", [
			"logEvent",
			"setUserProperty",
			"setSessionTimeoutDuration",
			"initiateOnDeviceConversionMeasurementWithEmailAddress",
		]),
		NativeRNFBTurboConfig: createModule(
			"NativeRNFBTurboConfig",
			["setConfigSettings", "setDefaults", "ensureInitialized", "fetch", "activate"],
			{ result: null, constants: { values: configurationValues } },
		),
	};
}
