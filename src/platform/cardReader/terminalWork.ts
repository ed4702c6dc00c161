import type { Reader } from "@stripe/stripe-terminal-react-native";
import type * as Functions from "@stripe/stripe-terminal-react-native/lib/module/functions";
import { inTime } from "@/utils/inTime";
import { pause } from "@/utils/pause";
import type { Talk, Work } from "./createReader";
import { type ReaderInfo, TOKEN_TIME_LIMIT } from "./types";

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
	onTokenWanted(): void;
	onReaders(readers: Reader.Type[]): void;
	/** Without a progress: the update has ended. */
	onUpdate(progress?: number): void;
}

interface Phone {
	/** Loads the card processor's library and subscribes to its events. */
	load(events: TerminalEvents): Terminal;
	/** Asks for the location permission. */
	askForLocation(): Promise<boolean>;
	turnOnBluetooth(): Promise<void>;
}

export const limits = {
	/** How long the card's bank may take, in milliseconds. */
	authorization: 30_000,
	/** How many times releasing held money is tried, with growing pauses. */
	freeing: 12,
};
/** In seconds. Without a limit a search never ends. */
const SEARCH_LIMIT = 60;

/** The app's error numbers by the library's error codes. */
const codes: Record<string, number> = {
	NOT_CONNECTED_TO_READER: 1100,
	BLUETOOTH_DISCONNECTED: 1100,
	BLUETOOTH_RECONNECT_STARTED: 1100,
	USB_DISCONNECTED: 1100,
	ALREADY_CONNECTED_TO_READER: 1110,
};
class Fault extends Error {
	constructor(
		readonly code: string,
		message: string,
	) {
		super(message);
	}
}
const failureOf = (error: unknown) => {
	const { name, message, code, nativeErrorCode, apiError } = (error ?? {}) as {
		name?: string;
		message?: string;
		code?: string;
		nativeErrorCode?: string;
		apiError?: { message?: string };
	};
	return {
		// iPhones append a hint to the processor's own message.
		errorMessage: apiError?.message || message || String(error),
		// iPhones' own error numbers are more precise, e.g. for declined terms, which are "CANCELED" otherwise.
		errorCode: codes[code ?? ""] ?? (Number(nativeErrorCode) || undefined),
		reason: name === "TimeoutError" ? "REQUEST_TIMED_OUT" : code,
	};
};
const infoOf = ({ serialNumber, batteryLevel }: Reader.Type): ReaderInfo => ({
	serialNumber,
	batteryLevel,
});
function orThrow<Result extends { error?: unknown }>(result: Result) {
	if (result.error) throw result.error;
	return result as Extract<Result, { error?: undefined }>;
}

/**
 * Carries out the app's commands with the card processor's library. The library does one thing at a time, and
 * a cancelled call takes a while to end: a reader that is disconnecting still counts as connected.
 */
export function createTerminalWork({ emit, ask }: Talk, phone: Phone): Work {
	let found: Reader.Type[] = [];
	let isTapToPay = false;
	let started: Promise<Terminal> | undefined;
	let library: Terminal | undefined;
	let searching: Promise<unknown> = Promise.resolve();

	async function start() {
		library ??= phone.load({
			async onTokenWanted() {
				try {
					const { token } = await inTime(ask("fetchConnectionToken"), TOKEN_TIME_LIMIT);
					await library?.setConnectionToken(token);
				} catch (error) {
					await library?.setConnectionToken(undefined, String(error));
				}
			},
			onReaders(readers) {
				found = readers;
				emit("onDiscoverReadersNext", {
					readers: readers.map(({ serialNumber = "", locationId }) => ({
						serialNumber,
						locationId,
					})),
				});
			},
			onUpdate: (progress) => emit("onReaderUpdateProgress", { progress }),
		});
		const terminal = library;
		const { error } = await terminal.initialize({
			initParams: { localeConfig: { type: "cardLanguagePreferenceIfAvailable" } },
			useAppsOnDevicesConnectionTokenProvider: false,
		});
		if (error) throw error;
		return terminal;
	}
	const ready = () => {
		started ??= start().catch((error) => {
			started = undefined;
			throw error;
		});
		return started;
	};

	let turn: Promise<unknown> = Promise.resolve();
	/** Runs `work` after the library's previous call has ended or exceeded its time limit. */
	function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
		const own = turn.then(work);
		turn = inTime(own, limits.authorization).catch(() => undefined);
		return own;
	}
	/** Does nothing if the library was never started. */
	const breakOff = async (work: (terminal: Terminal) => Promise<unknown>) => {
		const begun = started;
		if (begun) await inTurn(async () => work(await begun)).catch(() => undefined);
	};

	async function collect({ ask, emit, isOver }: Talk) {
		const terminal = await ready();
		// If this fails, reading the card reports the cause.
		const reader = await inTurn(() => terminal.getConnectedReader()).catch(() => undefined);
		if (reader === null) throw new Fault("NOT_CONNECTED_TO_READER", "The reader was disconnected");
		const { secret } = await ask("createPaymentIntent");
		const isHeld = await inTurn(async () => {
			const { paymentIntent } = orThrow(await terminal.retrievePaymentIntent(secret));
			// Already approved by an earlier attempt, whose answer was lost.
			if (paymentIntent.status === "requiresCapture") return true;
			if (paymentIntent.status === "canceled")
				throw new Fault("CONFIRM_INVALID_PAYMENT_INTENT", "The payment was cancelled");
			if (isOver()) return false;
			const collected = orThrow(await terminal.collectPaymentMethod({ paymentIntent }));
			if (isOver()) return false;
			emit("onCardRead");
			const confirming = terminal.confirmPaymentIntent({ paymentIntent: collected.paymentIntent });
			orThrow(await inTime(confirming, limits.authorization));
			return true;
		});
		if (isHeld) await ask("capturePaymentIntent");
	}

	/** Releases held money. The processor refuses if the payment was captured meanwhile. */
	async function free(secret: string) {
		const terminal = await ready();
		await inTurn(async () => {
			const { paymentIntent } = orThrow(await terminal.retrievePaymentIntent(secret));
			if (paymentIntent.status === "canceled" || paymentIntent.status === "succeeded") return;
			orThrow(await terminal.cancelPaymentIntent({ paymentIntent }));
		});
	}
	async function insistOnFreeing(secret: string) {
		for (let tries = 1; ; tries++) {
			try {
				return await free(secret);
			} catch (error) {
				if (tries >= limits.freeing) throw error;
				await pause(Math.min(500 * 2 ** tries, 60_000));
			}
		}
	}

	return {
		async supportsTapToPay() {
			const terminal = await ready();
			const { error, readerSupportResult } = await terminal.supportsReadersOfType({
				deviceType: "tapToPay",
				discoveryMethod: "tapToPay",
			});
			if (error) throw error;
			return readerSupportResult === true;
		},
		async ensureLocationPermission(_, { emit }) {
			if (await phone.askForLocation()) emit("onEnsureLocationPermissionComplete");
			else emit("onEnsureLocationPermissionError", { errorMessage: "No location permission" });
		},
		async turnOnBluetooth(_, { emit }) {
			try {
				await phone.turnOnBluetooth();
				emit("onTurnOnBluetoothComplete");
			} catch (error) {
				emit("onTurnOnBluetoothError", failureOf(error));
			}
		},
		async findConnectedReader(_, { emit }) {
			// If this fails, the search for a reader reports the cause.
			const reader = await ready()
				.then((terminal) => inTurn(() => terminal.getConnectedReader()))
				.catch(() => undefined);
			emit("onFindConnectedReaderComplete", { reader: reader ? infoOf(reader) : undefined });
		},
		async discoverReaders({ isPaymentMethodTapToPay }, { emit, isOver }) {
			isTapToPay = isPaymentMethodTapToPay;
			try {
				const terminal = await ready();
				await inTurn(async () => undefined);
				if (isOver()) return;
				const search = terminal.discoverReaders(
					isTapToPay
						? { discoveryMethod: "tapToPay" }
						: { discoveryMethod: "bluetoothScan", timeout: SEARCH_LIMIT },
				);
				searching = search.catch(() => undefined);
				orThrow(await search);
			} catch (error) {
				emit("onDiscoverReadersError", failureOf(error));
			}
		},
		async connectReader(command, { emit, isOver }) {
			const { serialNumber, locationId } = command;
			try {
				const terminal = await ready();
				const reader = found.find((one) => one.serialNumber === serialNumber);
				if (!reader) throw new Error("The reader is gone");
				const connected = await inTurn(async () => {
					if (isOver()) return undefined;
					return terminal.connectReader(
						isTapToPay
							? {
									discoveryMethod: "tapToPay",
									reader,
									locationId,
									onBehalfOf: command.managedAccountStripeId,
									merchantDisplayName: command.merchantDisplayName,
									tosAcceptancePermitted: command.tosAcceptancePermitted,
								}
							: { discoveryMethod: "bluetoothScan", reader, locationId },
					);
				});
				if (connected)
					emit("onConnectReaderComplete", { reader: infoOf(orThrow(connected).reader) });
			} catch (error) {
				emit("onConnectReaderError", failureOf(error));
			}
		},
		async collectPayment(_, talk) {
			try {
				await collect(talk);
				talk.emit("onCollectPaymentComplete");
			} catch (error) {
				talk.emit("onCollectPaymentError", failureOf(error));
			}
		},
		async cancelPaymentIntent({ paymentIntentId, secret }) {
			// Not awaited: while a command runs, the same command for another payment would be ignored.
			insistOnFreeing(secret).then(
				() => emit("onCancelPaymentIntentComplete", { paymentIntentId }),
				() => undefined,
			);
		},
		// Bypasses the queue, since it ends the call that the queue waits for.
		cancelCollectPayment: async () =>
			void (await started?.then((terminal) => terminal.cancelCollectPaymentMethod())),
		cancelDiscoverReaders: () =>
			breakOff(async (terminal) => {
				const { error } = await terminal.cancelDiscovering();
				if (!error) await searching;
			}),
		// Clears the credentials too: the next user may belong to another business.
		disconnectReader: () =>
			breakOff(async (terminal) => {
				await terminal.disconnectReader();
				await terminal.clearCachedCredentials();
			}),
	};
}
