// A simulated phone: enough for the app's script to start and render in Node.
import { createRequire } from "node:module";
import vm from "node:vm";
import { pretendFirebase } from "./pretendFirebase.mjs";

const { version } = createRequire(import.meta.url)("react-native/package.json");
const [major, minor, patch] = version.split(".").map(Number);

const noModules = new Set(["ExpoUpdates", "ExpoGo", "EXDevLauncher", "ExpoDevMenu"]);

class EventEmitter {
	heard = new Map();
	addListener = (event, listener) => {
		const all = this.heard.get(event) ?? new Set();
		this.heard.set(event, all.add(listener));
		return { remove: () => all.delete(listener) };
	};
	removeListener() {}
	removeAllListeners() {}
	emit = (event, value) => {
		for (const listener of [...(this.heard.get(event) ?? [])]) listener(value);
	};
	listenerCount = () => 0;
}
class SharedObject extends EventEmitter {
	release() {}
}
class SharedRef extends SharedObject {}
class NativeModule extends EventEmitter {}

const isInner = (key) => typeof key === "symbol" || key === "then" || key === "toJSON";

/** Simulates a native object. Methods that `described` doesn't contain exist too and return `answer`. */
function pretend(described = {}, answer = () => undefined) {
	return new Proxy(described, {
		get(own, key) {
			if (!(key in own) && !isInner(key))
				own[key] = /^[A-Z]/.test(key)
					? class extends SharedObject {}
					: (...given) => answer(key, given);
			return own[key];
		},
		has: () => true,
	});
}

function usual(method) {
	if (method === "getConstants") return {};
	return /Async$/.test(method) ? Promise.resolve() : undefined;
}

/** Telemetry services, whose methods return promises that callers may await. */
const tellsLater = /^(Dd(Sdk|Rum|Logs|SessionReplay)|NativeRNFBTurbo\w+)$/;

const size = { width: 390, height: 844 };
const pixels = { width: 1170, height: 2532, scale: 3, fontScale: 1 };
const constants = (values) => ({ getConstants: () => values });

function reactNativeModules(secrets, fail, { appState, isOnline }) {
	return {
		// Android and iOS each read their own fields.
		PlatformConstants: constants({
			...{ Version: 34, Release: "14", Model: "Phone", uiMode: "normal" },
			...{ osVersion: "18.0", systemName: "iOS", interfaceIdiom: "phone" },
			isTesting: false,
			reactNativeVersion: { major, minor, patch },
		}),
		DeviceInfo: constants({
			Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
		}),
		SourceCode: constants({ scriptURL: "file:///app.js" }),
		StatusBarManager: constants({ HEIGHT: 24 }),
		AppState: constants({ initialAppState: appState }),
		I18nManager: constants({ isRTL: false, localeIdentifier: "en_US" }),
		RNCSafeAreaContext: constants({
			initialWindowMetrics: {
				insets: { top: 24, bottom: 0, left: 0, right: 0 },
				frame: { x: 0, y: 0, ...size },
			},
		}),
		IntentAndroid: { getInitialURL: async () => null },
		LinkingManager: { getInitialURL: async () => null },
		ExceptionsManager: {
			reportException: ({ message, stack = [] }) =>
				fail(
					[
						message,
						...stack.map((at) => `${at.methodName} (${at.file}:${at.lineNumber}:${at.column})`),
					].join("\n  "),
				),
		},
		NativePerformanceCxx: {
			now: () => performance.now(),
			timeOrigin: () => 0,
			getReactNativeStartupTiming: () => ({ startTime: 1, endTime: 2 }),
		},
		NativeMicrotasksCxx: { queueMicrotask: (run) => queueMicrotask(run) },
		NativeIdleCallbacksCxx: { requestIdleCallback: (run) => setTimeout(run, 50) },
		NativeDOMCxx: { linkRootNode: () => ({}) },
		RNCNetInfo: {
			getCurrentState: async () => ({
				type: isOnline ? "wifi" : "none",
				isConnected: isOnline,
				details: null,
			}),
		},
		RNPermissions: { check: async () => "granted" },
		RNKeychainManager: {
			getAllGenericPasswordServices: async () => Object.keys(secrets),
			getGenericPasswordForOptions: async ({ service }) =>
				service in secrets && { service, username: service, password: secrets[service] },
		},
	};
}

/** Simulates the key-value store's database, for the few statements that the app uses. */
function database(stored) {
	const run = (rows, statement, [key, value]) => {
		if (/^SELECT value/.test(statement)) return rows.has(key) ? [[rows.get(key)]] : [];
		if (/^SELECT key/.test(statement)) return [...rows.keys()].map((name) => [name]);
		if (/^INSERT/.test(statement)) rows.set(key, value);
		if (/^DELETE/.test(statement)) rows.delete(key);
		return [];
	};
	class NativeDatabase {
		constructor(path) {
			// Only this file is the key-value store. The offline queues use files of their own, which start empty.
			this.rows = path.endsWith("/ExpoSQLiteStorage") ? stored : new Map();
		}
		initSync() {}
		execSync() {}
		prepareSync(prepared, statement) {
			prepared.statement = statement;
		}
	}
	class NativeStatement {
		runSync({ rows }, values) {
			this.rows = run(rows, this.statement, Object.values(values));
			return { lastInsertRowId: 0, changes: 0, firstRowValues: this.rows.shift() ?? [] };
		}
		stepSync = () => this.rows.shift() ?? null;
		getAllSync = () => this.rows.splice(0);
		getColumnNamesSync = () => this.statement.match(/^\w+ (\w+)/).slice(1);
		resetSync() {}
		finalizeSync() {}
	}
	return { defaultDatabaseDirectory: "/", NativeDatabase, NativeStatement };
}

/** Every request fails; its body is recorded. */
const line = (sent) => ({
	NativeResponse: SharedObject,
	NativeRequest: class extends SharedObject {
		async start(_address, _options, body) {
			if (body) sent.push(new TextDecoder().decode(body));
			throw new Error("The line broke");
		}
		cancel() {}
	},
});

const expoModules = (stored, press = null, place, sent, language = "en") => ({
	ExpoApplication: { nativeApplicationVersion: "1.0.0", nativeBuildVersion: "1" },
	ExpoFetchModule: line(sent),
	ExpoTaskManager: { EVENT_NAME: "TaskManager.executeTask" },
	ExpoLocation: {
		getProviderStatusAsync: async () => ({
			...{ locationServicesEnabled: place.isOn, backgroundModeEnabled: place.isOn },
			...{ gpsAvailable: place.isOn, networkAvailable: place.isOn, passiveAvailable: place.isOn },
		}),
	},
	ExpoNotificationsEmitter: { getLastNotificationResponse: () => press },
	ExponentConstants: {
		manifest: '{"name":"Brisko","slug":"brisko"}',
		executionEnvironment: "bare",
	},
	ExpoSQLite: database(stored),
	ExpoCrypto: { randomUUID: () => crypto.randomUUID() },
	ExpoLocalization: {
		getLocales: () => [{ languageTag: `${language}-US`, languageCode: language, regionCode: "US" }],
		getCalendars: () => [{ calendar: "gregory", timeZone: "America/New_York" }],
	},
});

/** Records what React renders. `hearEvents` gets the function that sends an event to a view. */
function drawing(show, hearEvents) {
	return pretend({
		registerEventHandler: hearEvents,
		createNode: (_tag, view, _root, props, instance) => ({ view, props, instance, children: [] }),
		cloneNode: (old) => ({ ...old }),
		cloneNodeWithNewChildren: (old, children = []) => ({ ...old, children }),
		cloneNodeWithNewProps: (old, props) => ({ ...old, props: { ...old.props, ...props } }),
		cloneNodeWithNewChildrenAndProps: (old, first, second) => ({
			...old,
			props: { ...old.props, ...(second ?? first) },
			children: second ? first : [],
		}),
		createChildSet: () => [],
		appendChildToSet: (set, child) => set.push(child),
		appendChild: (parent, child) => {
			parent.children.push(child);
			return parent;
		},
		completeRoot: (_root, views) => show(views),
		unstable_getCurrentEventPriority: () => 32,
	});
}

const textsOf = ({ props, children }) => [props?.text ?? [], ...children.map(textsOf)].flat();

/** The views from the outermost one down to the one with this text. */
function wayTo(text, part) {
	if (part.props?.text === text) return [part];
	const way = part.children.map((child) => wayTo(text, child)).find(Boolean);
	return way && [part, ...way];
}

/** Comments and indentation, which bytecode doesn't contain. */
const ASIDE = /^\s*(\/\/.*|\/?\*.*)?/gm;

/** Calls `noteRun` with the code of each module that the bundle runs. */
function watchModules(script) {
	const runtime = script.split(/^__d\(/m, 1)[0];
	const watch = `{
		const define = globalThis.__d;
		globalThis.__d = (module, ...others) =>
			define(function (...given) { noteRun(String(module)); return module.apply(this, given); }, ...others);
	}`;
	return `${runtime}${watch}\n${script.slice(runtime.length)}`;
}

/**
 * Starts the script on a phone that has the native modules of `linked`. Resolves a moment after `isDone`
 * accepts the texts on the screen, with these texts and with how much of the script ran before. Rejects if the
 * script throws, or if the texts don't appear in time. Options:
 * - `press`: the press on a notification that started the app, as the native side reports it
 * - `play`: what happens once the texts are on the screen
 * - `isDone`: without it the phone starts the script in the background, where nothing is rendered
 * - `settings`: the build's settings
 * - `setFromAfar`: the remote configuration
 * - `language`: the phone's language, as two letters
 */
export function startOnPhone(script, linked, options) {
	const { stored = {}, secrets = {}, press, isDone, isOnline = false, play } = options;
	const { setFromAfar = {}, settings = {}, language } = options;
	return new Promise((resolve, reject) => {
		let shown = [];
		let isEnding = false;
		const late = setTimeout(
			() => reject(new Error(`The screen only shows: ${shown.join(" · ") || "nothing"}`)),
			20_000,
		);
		const giveUp = (error) => {
			clearTimeout(late);
			reject(error);
		};
		const fail = (message) => {
			// A library calls this to find out whether it is available.
			if (message.includes("getViewManagerConfig('getConstants')") || isEnding) return;
			giveUp(new Error(message));
		};
		process.once("uncaughtException", (error) => fail(error.stack));
		process.once("unhandledRejection", (error) => fail(error?.stack ?? String(error)));
		const place = { isOn: true };
		const calls = [];
		const sent = [];
		/** The entries of `calls`, with their arguments. */
		const told = [];
		let drawn = [];
		let send = () => undefined;
		const run = { modules: 0, bytes: 0 };
		let isPlayed = false;
		const goOn = async () => {
			if (isPlayed) return;
			isPlayed = true;
			const before = { ...run };
			// Effects of the first render may fail as well.
			await new Promise((go) => setTimeout(go, 1500));
			await play?.({
				...{ place, calls, sent, told, rows },
				texts: () => shown,
				/** Throws an uncaught error, given as code. A real phone would end the app. */
				crash(error) {
					isEnding = true;
					vm.runInContext(`ErrorUtils.reportFatalError(${error})`, phone);
				},
				/** Runs code in the script's context. */
				run: (code) => vm.runInContext(code, phone),
				/** Presses the view with this text. */
				press(text) {
					const way = drawn.map((part) => wayTo(text, part)).find(Boolean);
					const target = way?.findLast(({ props }) => props?.onClick);
					if (!target) throw new Error(`Nothing that can be pressed says "${text}"`);
					send(target.instance, "topClick", {});
				},
				/** Sends an event of a native module. */
				tell: (name, event, value) => find(expo, name, usual).emit(event, value),
				/** Returns a module of the script that the native side can call. */
				script: (name) => callable.get(name)(),
			});
			clearTimeout(late);
			resolve({ shown, before });
		};
		const show = (views) => {
			drawn = views;
			shown = views.flatMap(textsOf);
			if (isDone?.(shown)) goOn().catch(giveUp);
		};

		const described = {
			...reactNativeModules(secrets, fail, {
				appState: isDone ? "active" : "background",
				isOnline,
			}),
			...pretendFirebase(told, setFromAfar),
		};
		const rows = new Map(Object.entries(stored));
		const expo = expoModules(rows, press, place, sent, language);
		const modules = new Map();
		const find = (all, name, answer) => {
			if (isInner(name) || noModules.has(name) || !linked.has(name)) return undefined;
			const key = all === expo ? `expo ${name}` : name;
			const note = (method, given) => {
				calls.push(`${name}.${method}`);
				told.push({ call: `${name}.${method}`, given });
				return tellsLater.test(name) ? Promise.resolve() : answer(method);
			};
			if (!modules.has(key))
				modules.set(key, pretend(Object.assign(new NativeModule(), all[name]), note));
			return modules.get(key);
		};
		const callable = new Map();
		const animations = () =>
			pretend({ getSettledUpdates: () => [] }, (key) => (/^create/.test(key) ? {} : undefined));
		const phone = {
			...{ setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, clearImmediate },
			...{ queueMicrotask, performance, TextEncoder, btoa, atob },
			console: pretend(),
			noteRun(code) {
				run.modules++;
				run.bytes += code.replace(ASIDE, "").length;
			},
			RN$Bridgeless: true,
			RN$registerCallableModule: (name, get) => callable.set(name, get),
			__turboModuleProxy: (name) => find(described, name, usual) ?? null,
			nativeModuleProxy: new Proxy({}, { get: (_, name) => find(described, name, usual) }),
			__nativeComponentRegistry__hasComponent: () => true,
			__workletsModuleProxy: animations(),
			__reanimatedModuleProxy: animations(),
			nativeFabricUIManager: drawing(show, (handler) => {
				send = handler;
			}),
			expo: {
				...{ EventEmitter, SharedObject, SharedRef, NativeModule },
				modules: new Proxy({}, { get: (_, name) => find(expo, name, usual) }),
				getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
			},
		};
		phone.global = phone.globalThis = phone.window = phone.self = phone;
		vm.createContext(phone);
		// Removes what Node supports and the phones' script engine doesn't.
		vm.runInContext(
			`for (const name of ["PluralRules", "RelativeTimeFormat", "ListFormat", "Locale", "DisplayNames", "Segmenter"]) delete Intl[name];
			for (const name of ["WebAssembly", "SharedArrayBuffer", "Atomics", "Iterator"]) delete globalThis[name];
			delete Array.prototype.toSorted;`,
			phone,
		);
		const built = Object.entries(settings).reduce(
			(text, [name, value]) =>
				text.replace(new RegExp(`\\b${name}: "[^"]*"`), `${name}: "${value}"`),
			script,
		);
		new vm.Script(watchModules(built), { filename: "app.js" }).runInContext(phone);
		if (!isDone) return goOn().catch(giveUp);
		callable
			.get("AppRegistry")()
			.runApplication("main", { rootTag: 1, initialProps: {}, fabric: true });
	});
}
