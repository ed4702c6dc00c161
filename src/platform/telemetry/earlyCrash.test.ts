/*
 * Plays successive starts of an app that crashes early, with `mockRows` as the storage that
 * outlives them. Each start installs its own handler, and its promise `told` resolves when the
 * services are ready.
 */
import { readEarlyCrash, storeEarlyCrashes } from "./earlyCrash";

const mockRows = new Map<string, string>();
jest.mock("../kv", () => ({
	kv: {
		read: (key: string) => mockRows.get(key) ?? null,
		write: (key: string, text: string) => mockRows.set(key, text),
		remove: (key: string) => mockRows.delete(key),
	},
}));

type Handler = (error: unknown, isFatal?: boolean) => void;

/** Simulates a start of the app. `fail` simulates a fatal error, `end` is the phone's own handler for it. */
function start(told: Promise<unknown>) {
	const end = jest.fn();
	let handle: Handler = end;
	const ErrorUtils = {
		getGlobalHandler: () => handle,
		setGlobalHandler: (next: Handler) => {
			handle = next;
		},
	};
	Object.assign(globalThis, { ErrorUtils });
	// Read before the handler is installed, since an earlier crash decides whether the next one is
	// delayed.
	const last = readEarlyCrash();
	storeEarlyCrashes(told, last);
	return { last, end, fail: (error: Error) => handle(error, true) };
}

// The waits in the handler pass only when a test advances the clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("an app that crashes at each start reports it at the second one, and then ends", async () => {
	const first = start(new Promise(() => undefined));
	first.fail(new Error("No way https://brisko.example/?t=secret"));
	// With no earlier crash there is nothing to wait for, so the handler ends the app before
	// `fail` returns.
	expect(first.end).toHaveBeenCalledTimes(1);

	let tell: () => void = () => undefined;
	const second = start(new Promise<void>((resolve) => (tell = resolve)));
	expect(second.last?.error).toMatchObject({ message: "No way https://brisko.example/" });
	second.fail(new Error("Again"));
	await jest.advanceTimersByTimeAsync(1000);
	// The services aren't ready and the limit of 5000 ms isn't reached, so the crash is still held
	// back.
	expect(second.end).not.toHaveBeenCalled();
	tell();
	// Covers the 500 ms that the handler allows for sending once the services are ready.
	await jest.advanceTimersByTimeAsync(1000);
	expect(second.end).toHaveBeenCalledTimes(1);

	const third = start(Promise.resolve());
	// The second crash replaced the first in storage, and it wasn't removed when the services
	// started, because the app was already crashing.
	expect(third.last?.error).toMatchObject({ message: "Again" });
	await jest.advanceTimersByTimeAsync(1000);
	expect(readEarlyCrash()).toBeUndefined();
	third.fail(new Error("The services hear this one themselves"));
	expect(readEarlyCrash()).toBeUndefined();
});

test("such an app also ends if the services don't respond", async () => {
	start(new Promise(() => undefined)).fail(new Error("First"));
	const second = start(new Promise(() => undefined));
	second.fail(new Error("Second"));
	// Longer than the limit of 5000 ms, which must end the wait by itself.
	await jest.advanceTimersByTimeAsync(10_000);
	expect(second.end).toHaveBeenCalledTimes(1);
});
