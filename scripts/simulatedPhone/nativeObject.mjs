// The base classes that Expo's native side gives to a script, and objects that have every method.

export class EventEmitter {
	listeners = new Map();
	addListener = (event, listener) => {
		const eventListeners = this.listeners.get(event) ?? new Set();
		eventListeners.add(listener);
		this.listeners.set(event, eventListeners);
		return { remove: () => eventListeners.delete(listener) };
	};
	removeListener() {}
	removeAllListeners() {}
	emit = (event, value) => {
		// A copy, since a listener may remove itself.
		const eventListeners = [...(this.listeners.get(event) ?? [])];
		for (const listener of eventListeners) listener(value);
	};
	listenerCount = () => 0;
}
export class SharedObject extends EventEmitter {
	release() {}
}
export class SharedRef extends SharedObject {}
export class NativeModule extends EventEmitter {}

/** Properties for which JavaScript itself looks, for instance when an object is awaited or printed. */
export const isLanguageProperty = (name) =>
	typeof name === "symbol" || name === "then" || name === "toJSON";

/**
 * Simulates a native object. Besides its `members` it has a class for each name that starts with a capital letter, and a
 * method for each other name, which returns what `callMethod` returns.
 */
export function simulateNativeObject(members = {}, callMethod = () => undefined) {
	return new Proxy(members, {
		get(target, name) {
			if (name in target || isLanguageProperty(name)) return target[name];
			const isClass = /^[A-Z]/.test(name);
			// Stored, since the script expects the same class or method each time.
			target[name] = isClass ? class extends SharedObject {} : (...args) => callMethod(name, args);
			return target[name];
		},
		has: () => true,
	});
}
