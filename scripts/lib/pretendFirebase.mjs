/** Simulates Firebase's native side: records all calls, and returns `values` as the remote configuration. */
export function pretendFirebase(told, values) {
	const active = Object.fromEntries(
		Object.entries(values).map(([key, value]) => [key, { value, source: "remote" }]),
	);
	// The library's script lists the methods of each module.
	const module = (name, methods, result) =>
		Object.fromEntries(
			methods.map((method) => [
				method,
				async (...given) => {
					told.push({ call: `${name}.${method}`, given });
					return result;
				},
			]),
		);
	const app = { appConfig: { name: "[DEFAULT]" }, options: {} };
	return {
		NativeRNFBTurboApp: {
			getConstants: () => ({ NATIVE_FIREBASE_APPS: [app], FIREBASE_RAW_JSON: "{}" }),
		},
		NativeRNFBTurboAnalytics: module("NativeRNFBTurboAnalytics", [
			...["logEvent", "setUserProperty", "setSessionTimeoutDuration"],
			"initiateOnDeviceConversionMeasurementWithEmailAddress",
		]),
		NativeRNFBTurboConfig: module(
			"NativeRNFBTurboConfig",
			["setConfigSettings", "setDefaults", "ensureInitialized", "fetch", "activate"],
			{ result: null, constants: { values: active } },
		),
	};
}
