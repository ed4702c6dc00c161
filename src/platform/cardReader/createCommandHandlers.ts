import type { Reader } from "@stripe/stripe-terminal-react-native";
import { pause } from "@/utils/pause";
import { withTimeout } from "@/utils/withTimeout";
import type { CommandContext, CommandHandlers } from "./createReader";
import { ReaderError, resultOrThrow, toFailure } from "./readerErrors";
import { createTerminalCalls, limits, type Terminal, type TerminalEvents } from "./terminalCalls";
import { type ReaderInfo, TOKEN_TIMEOUT_MS } from "./types";

interface PhoneServices {
	/** Loads the card processor's library and subscribes to its events. */
	loadLibrary(events: TerminalEvents): Terminal;
	/** Asks for the location permission. */
	requestLocationPermission(): Promise<boolean>;
	turnOnBluetooth(): Promise<void>;
}

/** In seconds. Without a limit a search never ends. */
const SEARCH_TIMEOUT_SECONDS = 60;

/** The pauses between attempts to release held money. Each is twice as long as the one before. */
const FIRST_RELEASE_PAUSE_MS = 1000;
const MAX_RELEASE_PAUSE_MS = 60_000;

const toReaderInfo = ({ serialNumber, batteryLevel }: Reader.Type): ReaderInfo => ({
	serialNumber,
	batteryLevel,
});

/** Carries out the app's commands with the card processor's library. */
export function createCommandHandlers(
	{ emit, request }: CommandContext,
	phone: PhoneServices,
): CommandHandlers {
	let discoveredReaders: Reader.Type[] = [];
	let isTapToPay = false;
	let runningSearch: Promise<unknown> = Promise.resolve();

	const { ensureStarted, getStartedTerminal, callInOrder, callIfStarted } = createTerminalCalls({
		loadLibrary: phone.loadLibrary,
		async fetchToken() {
			const { token } = await withTimeout(request("fetchConnectionToken"), TOKEN_TIMEOUT_MS);
			return token;
		},
		onReaders(readers) {
			discoveredReaders = readers;
			emit("onDiscoverReadersNext", {
				readers: readers.map(({ serialNumber = "", locationId }) => ({
					serialNumber,
					locationId,
				})),
			});
		},
		onUpdate: (progress) => emit("onReaderUpdateProgress", { progress }),
	});

	async function collectPayment({ request, emit, isCancelled }: CommandContext) {
		const terminal = await ensureStarted();
		// If this fails, reading the card reports the cause.
		const reader = await callInOrder(() => terminal.getConnectedReader()).catch(() => undefined);
		if (reader === null)
			throw new ReaderError("NOT_CONNECTED_TO_READER", "The reader was disconnected");
		const { secret } = await request("createPaymentIntent");
		const isAuthorized = await callInOrder(async () => {
			const { paymentIntent } = resultOrThrow(await terminal.retrievePaymentIntent(secret));
			// Already approved by an earlier attempt, whose answer was lost.
			if (paymentIntent.status === "requiresCapture") return true;
			if (paymentIntent.status === "canceled")
				throw new ReaderError("CONFIRM_INVALID_PAYMENT_INTENT", "The payment was cancelled");
			if (isCancelled()) return false;
			const collection = await terminal.collectPaymentMethod({ paymentIntent });
			const { paymentIntent: paymentWithCard } = resultOrThrow(collection);
			if (isCancelled()) return false;
			emit("onCardRead");
			const confirmation = terminal.confirmPaymentIntent({ paymentIntent: paymentWithCard });
			resultOrThrow(await withTimeout(confirmation, limits.authorizationMs));
			return true;
		});
		if (isAuthorized) await request("capturePaymentIntent");
	}

	/** Releases held money. The processor refuses if the payment was captured meanwhile. */
	async function releaseMoney(secret: string) {
		const terminal = await ensureStarted();
		await callInOrder(async () => {
			const { paymentIntent } = resultOrThrow(await terminal.retrievePaymentIntent(secret));
			if (paymentIntent.status === "canceled" || paymentIntent.status === "succeeded") return;
			resultOrThrow(await terminal.cancelPaymentIntent({ paymentIntent }));
		});
	}
	async function releaseMoneyWithRetries(secret: string) {
		for (let attempt = 1; ; attempt++) {
			try {
				return await releaseMoney(secret);
			} catch (error) {
				if (attempt >= limits.releaseAttempts) throw error;
				await pause(Math.min(FIRST_RELEASE_PAUSE_MS * 2 ** (attempt - 1), MAX_RELEASE_PAUSE_MS));
			}
		}
	}

	return {
		async supportsTapToPay() {
			const terminal = await ensureStarted();
			const { error, readerSupportResult } = await terminal.supportsReadersOfType({
				deviceType: "tapToPay",
				discoveryMethod: "tapToPay",
			});
			if (error) throw error;
			return readerSupportResult === true;
		},
		async ensureLocationPermission(_, { emit }) {
			if (await phone.requestLocationPermission()) emit("onEnsureLocationPermissionComplete");
			else emit("onEnsureLocationPermissionError", { errorMessage: "No location permission" });
		},
		async turnOnBluetooth(_, { emit }) {
			try {
				await phone.turnOnBluetooth();
				emit("onTurnOnBluetoothComplete");
			} catch (error) {
				emit("onTurnOnBluetoothError", toFailure(error));
			}
		},
		async findConnectedReader(_, { emit }) {
			// If this fails, the search for a reader reports the cause.
			const reader = await ensureStarted()
				.then((terminal) => callInOrder(() => terminal.getConnectedReader()))
				.catch(() => undefined);
			emit("onFindConnectedReaderComplete", { reader: reader ? toReaderInfo(reader) : undefined });
		},
		async discoverReaders({ isPaymentMethodTapToPay }, { emit, isCancelled }) {
			isTapToPay = isPaymentMethodTapToPay;
			try {
				const terminal = await ensureStarted();
				// Waits for the library's previous call. The search itself isn't queued: others may run meanwhile.
				await callInOrder(async () => undefined);
				if (isCancelled()) return;
				const search = terminal.discoverReaders(
					isTapToPay
						? { discoveryMethod: "tapToPay" }
						: { discoveryMethod: "bluetoothScan", timeout: SEARCH_TIMEOUT_SECONDS },
				);
				runningSearch = search.catch(() => undefined);
				resultOrThrow(await search);
			} catch (error) {
				emit("onDiscoverReadersError", toFailure(error));
			}
		},
		async connectReader(command, { emit, isCancelled }) {
			const { serialNumber, locationId } = command;
			try {
				const terminal = await ensureStarted();
				const reader = discoveredReaders.find(
					(discovered) => discovered.serialNumber === serialNumber,
				);
				if (!reader) throw new Error("The reader is gone");
				const connection = await callInOrder(async () => {
					if (isCancelled()) return undefined;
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
				if (!connection) return;
				const { reader: connectedReader } = resultOrThrow(connection);
				emit("onConnectReaderComplete", { reader: toReaderInfo(connectedReader) });
			} catch (error) {
				emit("onConnectReaderError", toFailure(error));
			}
		},
		async collectPayment(_, context) {
			try {
				await collectPayment(context);
				context.emit("onCollectPaymentComplete");
			} catch (error) {
				context.emit("onCollectPaymentError", toFailure(error));
			}
		},
		async cancelPaymentIntent({ paymentIntentId, secret }) {
			// Not awaited: while a command runs, the same command for another payment would be ignored.
			releaseMoneyWithRetries(secret).then(
				() => emit("onCancelPaymentIntentComplete", { paymentIntentId }),
				() => undefined,
			);
		},
		// Bypasses the queue, since it ends the call that the queue waits for.
		async cancelCollectPayment() {
			const terminal = await getStartedTerminal();
			await terminal?.cancelCollectPaymentMethod();
		},
		cancelDiscoverReaders: () =>
			callIfStarted(async (terminal) => {
				const { error } = await terminal.cancelDiscovering();
				if (!error) await runningSearch;
			}),
		// Clears the credentials too: the next user may belong to another business.
		disconnectReader: () =>
			callIfStarted(async (terminal) => {
				await terminal.disconnectReader();
				await terminal.clearCachedCredentials();
			}),
	};
}
