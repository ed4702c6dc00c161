import type { Reader } from "@stripe/stripe-terminal-react-native";
import type * as Functions from "@stripe/stripe-terminal-react-native/lib/module/functions";
import { withTimeout } from "@/utils/withTimeout";

export type Terminal = Pick<
	typeof Functions,
	| "cancelCollectPaymentMethod"
	| "cancelDiscovering"
	| "cancelPaymentIntent"
	| "clearCachedCredentials"
	| "collectPaymentMethod"
	| "confirmPaymentIntent"
	| "connectReader"
	| "disconnectReader"
	| "discoverReaders"
	| "getConnectedReader"
	| "initialize"
	| "retrievePaymentIntent"
	| "setConnectionToken"
	| "supportsReadersOfType"
>;

export interface TerminalEvents {
	onTokenNeeded(): void;
	onReaders(readers: Reader.Type[]): void;
	/** Without a progress: the update has ended. */
	onUpdate(progress?: number): void;
}

export const limits = {
	/** How long the card's bank may take, in milliseconds. */
	authorizationMs: 30_000,
	/** How many times releasing held money is tried, with growing pauses. */
	releaseAttempts: 12,
};

interface TerminalOptions extends Omit<TerminalEvents, "onTokenNeeded"> {
	/** Loads the card processor's library and subscribes to its events. */
	loadLibrary(events: TerminalEvents): Terminal;
	/** Asks the app for a connection token. */
	fetchToken(): Promise<string>;
}

/**
 * Starts the card processor's library when it is first needed, and calls it. The library does one thing at a time, and a
 * cancelled call takes a while to end: a reader that is disconnecting still counts as connected.
 */
export function createTerminalCalls({
	loadLibrary,
	fetchToken,
	onReaders,
	onUpdate,
}: TerminalOptions) {
	/** Set once the library has loaded. It loads only once, also if its initialisation fails and is tried again. */
	let loadedTerminal: Terminal | undefined;
	let terminalPromise: Promise<Terminal> | undefined;
	let lastCall: Promise<unknown> = Promise.resolve();

	async function provideToken(): Promise<void> {
		try {
			const token = await fetchToken();
			await loadedTerminal?.setConnectionToken(token);
		} catch (error) {
			await loadedTerminal?.setConnectionToken(undefined, String(error));
		}
	}

	async function start(): Promise<Terminal> {
		loadedTerminal ??= loadLibrary({ onTokenNeeded: provideToken, onReaders, onUpdate });
		const terminal = loadedTerminal;
		const { error } = await terminal.initialize({
			initParams: { localeConfig: { type: "cardLanguagePreferenceIfAvailable" } },
			useAppsOnDevicesConnectionTokenProvider: false,
		});
		if (error) throw error;
		return terminal;
	}

	function ensureStarted(): Promise<Terminal> {
		terminalPromise ??= start().catch((error) => {
			terminalPromise = undefined;
			throw error;
		});
		return terminalPromise;
	}

	/** Calls the library after its previous call has ended or exceeded its time limit. */
	function callInOrder<Result>(callLibrary: () => Promise<Result>): Promise<Result> {
		const newCall = lastCall.then(callLibrary);
		lastCall = withTimeout(newCall, limits.authorizationMs).catch(() => undefined);
		return newCall;
	}

	return {
		ensureStarted,
		callInOrder,

		/** Undefined if the library was never started. */
		getStartedTerminal: () => terminalPromise,

		/** Does nothing if the library was never started. */
		async callIfStarted(callLibrary: (terminal: Terminal) => Promise<unknown>): Promise<void> {
			const startedTerminal = terminalPromise;
			if (!startedTerminal) return;
			await callInOrder(async () => callLibrary(await startedTerminal)).catch(() => undefined);
		},
	};
}
