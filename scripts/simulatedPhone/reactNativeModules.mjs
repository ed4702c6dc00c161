import { createRequire } from "node:module";

const { version } = createRequire(import.meta.url)("react-native/package.json");
const [major, minor, patch] = version.split(".").map(Number);

const SCREEN_SIZE = { width: 390, height: 844 };
const SCREEN_PIXELS = { width: 1170, height: 2532, scale: 3, fontScale: 1 };

const withConstants = (constants) => ({ getConstants: () => constants });

function describeError({ message, stack = [] }) {
	const stackLines = stack.map(
		({ methodName, file, lineNumber, column }) => `${methodName} (${file}:${lineNumber}:${column})`,
	);
	return [message, ...stackLines].join("\n  ");
}

/** Simulates the keychain, in which the app stores its tokens. */
const keychain = (secrets) => ({
	getAllGenericPasswordServices: async () => Object.keys(secrets),
	getGenericPasswordForOptions: async ({ service }) =>
		service in secrets && { service, username: service, password: secrets[service] },
});

/** The native modules of React Native and its libraries whose results the app needs. */
export const createReactNativeModules = ({ secrets, isInBackground, isOnline, onError }) => ({
	// Android and iOS each read their own fields.
	PlatformConstants: withConstants({
		Version: 34,
		Release: "14",
		Model: "Phone",
		uiMode: "normal",
		osVersion: "18.0",
		systemName: "iOS",
		interfaceIdiom: "phone",
		isTesting: false,
		reactNativeVersion: { major, minor, patch },
	}),
	DeviceInfo: withConstants({
		Dimensions: { windowPhysicalPixels: SCREEN_PIXELS, screenPhysicalPixels: SCREEN_PIXELS },
	}),
	SourceCode: withConstants({ scriptURL: "file:///app.js" }),
	StatusBarManager: withConstants({ HEIGHT: 24 }),
	AppState: withConstants({ initialAppState: isInBackground ? "background" : "active" }),
	I18nManager: withConstants({ isRTL: false, localeIdentifier: "en_US" }),
	RNCSafeAreaContext: withConstants({
		initialWindowMetrics: {
			insets: { top: 24, bottom: 0, left: 0, right: 0 },
			frame: { x: 0, y: 0, ...SCREEN_SIZE },
		},
	}),
	IntentAndroid: { getInitialURL: async () => null },
	LinkingManager: { getInitialURL: async () => null },
	ExceptionsManager: { reportException: (error) => onError(describeError(error)) },
	NativePerformanceCxx: {
		now: () => performance.now(),
		timeOrigin: () => 0,
		getReactNativeStartupTiming: () => ({ startTime: 1, endTime: 2 }),
	},
	NativeMicrotasksCxx: { queueMicrotask: (callback) => queueMicrotask(callback) },
	NativeIdleCallbacksCxx: { requestIdleCallback: (callback) => setTimeout(callback, 50) },
	NativeDOMCxx: { linkRootNode: () => ({}) },
	RNCNetInfo: {
		getCurrentState: async () => ({
			type: isOnline ? "wifi" : "none",
			isConnected: isOnline,
			details: null,
		}),
	},
	RNPermissions: { check: async () => "granted" },
	RNKeychainManager: keychain(secrets),
});
