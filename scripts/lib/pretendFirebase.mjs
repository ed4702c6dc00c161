/** Firebase's native side: it keeps what it is told, and hands out `values` as if somebody had set them from afar. */
export function pretendFirebase(told, values) {
	const active = Object.fromEntries(
		Object.entries(values).map(([key, value]) => [key, { value, source: "remote" }]),
	);
	// Its script asks which methods there are.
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
