interface Deferred<Value> {
	promise: Promise<Value>;
	resolve: (value: Value) => void;
	reject: (error: Error) => void;
}

/** A promise that is settled from outside. */
export function createDeferred<Value>(): Deferred<Value> {
	let settle = { resolve: (_: Value) => {}, reject: (_: Error) => {} };
	const promise = new Promise<Value>((resolve, reject) => {
		settle = { resolve, reject };
	});
	// Prevents an unhandled rejection if nothing awaits the promise.
	promise.catch(() => undefined);
	return { promise, ...settle };
}
