import vm from "node:vm";
import { createExpoModules } from "./expoModules.mjs";
import { createFirebaseModules } from "./firebaseModules.mjs";
import { createModuleFinder } from "./nativeModules.mjs";
import {
	EventEmitter,
	NativeModule,
	SharedObject,
	SharedRef,
	simulateNativeObject,
} from "./nativeObject.mjs";
import { createReactNativeModules } from "./reactNativeModules.mjs";
import { createRenderer } from "./renderer.mjs";

/** Removes what Node.js supports and the phones' script engine doesn't. */
const REMOVE_UNSUPPORTED = `
	for (const name of ["PluralRules", "RelativeTimeFormat", "ListFormat", "Locale", "DisplayNames", "Segmenter"])
		delete Intl[name];
	for (const name of ["WebAssembly", "SharedArrayBuffer", "Atomics", "Iterator"]) delete globalThis[name];
	delete Array.prototype.toSorted;`;

const createAnimationModule = () =>
	simulateNativeObject({ getSettledUpdates: () => [] }, (methodName) =>
		methodName.startsWith("create") ? {} : undefined,
	);

/** A phone that has just enough for the app's script to start and render in Node.js. */
export class SimulatedPhone {
	/** All calls of native methods: `{ name: "ExpoLocation.startGeofencingAsync", args: […] }`. */
	calls = [];
	/** The bodies of all requests. */
	sentBodies = [];
	location = { isOn: true };
	/** The content of the key-value store. */
	storedValues;
	/** The texts on the screen. */
	visibleTexts = [];
	/** Whether the app was ended on purpose, so that its errors are expected. */
	hasCrashed = false;

	#context;
	#findExpoModule;
	#pressText;
	/** The script's modules that the native side can call: by name, the function that loads each. */
	#scriptModules = new Map();

	/**
	 * `linkedModules` are the names of the native modules in the phone's build. `startOnPhone` describes the other
	 * options.
	 */
	constructor(linkedModules, options) {
		const { storedValues = {}, secrets = {}, isOnline = false, remoteConfiguration = {} } = options;
		const { isInBackground, notificationPress, language, onRender, onError } = options;
		this.storedValues = new Map(Object.entries(storedValues));

		const { uiManager, pressText } = createRenderer((texts) => {
			this.visibleTexts = texts;
			onRender(texts);
		});
		this.#pressText = pressText;

		const reactNativeModules = {
			...createReactNativeModules({ secrets, isInBackground, isOnline, onError }),
			...createFirebaseModules(this.calls, remoteConfiguration),
		};
		const findReactNativeModule = createModuleFinder(reactNativeModules, linkedModules, this.calls);
		const expoModules = createExpoModules({
			storedValues: this.storedValues,
			location: this.location,
			sentBodies: this.sentBodies,
			notificationPress,
			language,
		});
		this.#findExpoModule = createModuleFinder(expoModules, linkedModules, this.calls);

		this.#context = vm.createContext(this.#createGlobals(uiManager, findReactNativeModule));
		this.runCode(REMOVE_UNSUPPORTED);
	}

	/** The global variables that a script finds on a phone. */
	#createGlobals(uiManager, findReactNativeModule) {
		const globals = {
			setTimeout,
			clearTimeout,
			setInterval,
			clearInterval,
			setImmediate,
			clearImmediate,
			queueMicrotask,
			performance,
			TextEncoder,
			btoa,
			atob,
			console: simulateNativeObject(),
			RN$Bridgeless: true,
			RN$registerCallableModule: (name, loadModule) => this.#scriptModules.set(name, loadModule),
			__turboModuleProxy: (name) => findReactNativeModule(name) ?? null,
			nativeModuleProxy: new Proxy({}, { get: (_, name) => findReactNativeModule(name) }),
			__nativeComponentRegistry__hasComponent: () => true,
			__workletsModuleProxy: createAnimationModule(),
			__reanimatedModuleProxy: createAnimationModule(),
			nativeFabricUIManager: uiManager,
			expo: {
				EventEmitter,
				SharedObject,
				SharedRef,
				NativeModule,
				modules: new Proxy({}, { get: (_, name) => this.#findExpoModule(name) }),
				getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
			},
		};
		for (const name of ["global", "globalThis", "window", "self"]) globals[name] = globals;
		return globals;
	}

	setGlobal(name, value) {
		this.#context[name] = value;
	}

	runCode(code, filename) {
		return vm.runInContext(code, this.#context, { filename });
	}

	/** Returns a module of the script that the native side can call. */
	getScriptModule(name) {
		const loadModule = this.#scriptModules.get(name);
		return loadModule();
	}

	/** Presses the view with this text. */
	press(text) {
		this.#pressText(text);
	}

	/** Sends an event of one of Expo's native modules to the script. */
	emit(moduleName, event, value) {
		this.#findExpoModule(moduleName).emit(event, value);
	}

	/** Throws an uncaught error, given as code. A real phone would end the app. */
	crash(errorCode) {
		this.hasCrashed = true;
		this.runCode(`ErrorUtils.reportFatalError(${errorCode})`);
	}
}
