/*
 * Stands in for the card processor's library in the browser. What happens at each step, such as
 * whether a reader is near or how the card behaves, is decided by the answers of `outside`. A
 * payment normally passes through retrieving, collecting and confirming, and the library refers to
 * it by a copy's id while its real state stays in `payments`. Failures are returned as `{ error
 * }`, not thrown, so callers must check each result.
 */
import { outside, simulateStep } from "../outside";
import type { Terminal, TerminalEvents } from "./terminalCalls";

declare module "../outside" {
	interface Questions {
		"does the phone take cards?": boolean;
		"is the card reader near?": boolean | "beside a colleague's";
		"does the card reader connect?": "at once" | "after an update" | "never";
		/**
		 * - "lost": the reader disconnects while it waits for the card.
		 * - "unreachable": the card's bank never gets the request.
		 * - "unheard": the bank approves, but its answer is lost.
		 * - "late": the bank answers after the time limit.
		 */
		"the client's card?":
			| "approved"
			| "declined"
			| "lost"
			| "cancelled"
			| "timed out"
			| "unreachable"
			| "unheard"
			| "late";
	}
	interface Reports {
		/** The payment's id at the processor. */
		"money held": string;
		"money freed": string;
	}
}

/**
 * Collecting a card leads to "requiresConfirmation", and confirming it to "requiresCapture" or, if
 * declined, back to "requiresPaymentMethod".
 */
type Status = "requiresPaymentMethod" | "requiresConfirmation" | "requiresCapture" | "canceled";
type Card = Awaited<ReturnType<typeof outside.ask<"the client's card?">>>;

/** The processor's payments, which outlive the connection to a reader. */
const payments = new Map<string, { status: Status; card?: Card }>();
/**
 * "pay1_secret_abc" gives "pay1". Text without "_secret" stays as it is.
 */
const paymentIdOf = (secret: string) => secret.replace(/_secret.*$/, "");
const failure = (code: string, message = code) => ({
	error: { name: "StripeError", code, message },
});
const reader = { serialNumber: "CHB204909012345", batteryLevel: 0.8 };
/**
 * Differs from the other reader only in its serial number, so nothing else tells the two apart.
 */
const colleaguesReader = { ...reader, serialNumber: "CHB204909012678" };

interface PaymentArgument {
	paymentIntent: { sdkUuid: string };
}

/** The library's own copies of payments, by their ids. They are lost with the connection. */
function createPaymentCopies() {
	const secretsByUuid = new Map<string, string>();
	// Reads the status at the time of the call, so a command must change the payment before it
	// builds its result.
	const toResult = (uuid: string) => {
		const secret = secretsByUuid.get(uuid) ?? "";
		return { paymentIntent: { sdkUuid: uuid, status: payments.get(secret)?.status } };
	};
	return {
		toResult,
		// Retrieving the same secret twice gives two ids that lead to the same payment.
		add(secret: string) {
			const uuid = crypto.randomUUID();
			secretsByUuid.set(uuid, secret);
			return toResult(uuid);
		},
		// Undefined once the copies are cleared, even though the payment still exists. It must
		// then be retrieved again.
		find({ paymentIntent }: PaymentArgument) {
			const secret = secretsByUuid.get(paymentIntent.sdkUuid) ?? "";
			const payment = payments.get(secret);
			return payment && { payment, secret, uuid: paymentIntent.sdkUuid };
		},
		clear: () => secretsByUuid.clear(),
	};
}

const paymentNotFound = () => failure("INVALID_REQUIRED_PARAMETER", "No PaymentIntent was found");

/** `stopped` resolves when `stop` is called. */
function createStopSignal() {
	// The promise's callback runs at once, so `stop` is already the real function when it is
	// returned.
	let stop = () => {};
	const stopped = new Promise<"stopped">((resolve) => {
		stop = () => resolve("stopped");
	});
	return { stop, stopped };
}

/**
 * Behaves like the card processor's library on a phone: the same order of steps, realistic delays, and one
 * command at a time. A cancelled command keeps it busy until it has ended.
 */
export function simulateTerminal({ onTokenNeeded, onReaders, onUpdate }: TerminalEvents): Terminal {
	const usedTokens = new Set<string>();
	let hasCredentials = false;
	let resolveToken: ((error?: string) => void) | undefined;
	let connectedReader: { serialNumber?: string } | undefined;
	let isBusy = false;
	let stopSearch: (() => void) | undefined;
	let stopReading: (() => void) | undefined;
	const paymentCopies = createPaymentCopies();

	/** Returns an error if the app gives no valid token. */
	async function ensureCredentials() {
		if (hasCredentials) return undefined;
		const tokenResponse = new Promise<string | undefined>((resolve) => {
			resolveToken = resolve;
		});
		// Comes after `resolveToken` is set, since the answer could otherwise arrive with nothing
		// to receive it.
		onTokenNeeded();
		const error = await tokenResponse;
		// After an error this stays false, so the next command that needs credentials asks for a
		// token again.
		hasCredentials = !error;
		return error ? failure("CONNECTION_TOKEN_PROVIDER_ERROR", error) : undefined;
	}
	async function runExclusively<Result>(command: () => Promise<Result>) {
		// Refuses a second command at once instead of queueing it. Searching, retrieving and
		// disconnecting don't pass through here.
		if (isBusy) return failure("READER_BUSY", "The SDK is busy with another command");
		isBusy = true;
		try {
			// Without `await`, `isBusy` would be reset while the command is still running.
			return await command();
		} finally {
			isBusy = false;
		}
	}

	const library = {
		initialize: async () => ({}),
		async setConnectionToken(token?: string, error?: string) {
			// Checked before the token is added, or each token would count as used on its first
			// delivery.
			const isUsed = token && usedTokens.has(token);
			if (token) usedTokens.add(token);
			resolveToken?.(isUsed ? "The connection token was used already" : error);
			resolveToken = undefined;
		},
		async clearCachedCredentials() {
			hasCredentials = false;
			paymentCopies.clear();
			return {};
		},
		supportsReadersOfType: async () => ({
			readerSupportResult: await outside.ask("does the phone take cards?", true),
		}),
		getConnectedReader: async () => connectedReader ?? null,

		async discoverReaders({ discoveryMethod }: { discoveryMethod: string }) {
			// A search has its own mark instead of `isBusy`, so `connectReader` can start while it
			// runs.
			if (stopSearch) return failure("READER_BUSY", "Could not execute discoverReaders");
			const { stop, stopped } = createStopSignal();
			stopSearch = stop;
			const search = async () => {
				const credentialsFailure = await ensureCredentials();
				if (credentialsFailure) return credentialsFailure;
				const isNear = await outside.ask("is the card reader near?", true);
				await simulateStep();
				if (!isNear) return failure("BLUETOOTH_SCAN_TIMED_OUT", "No reader was found");
				// While a reader is connected, no others are reported.
				const readers = isNear === true ? [reader] : [colleaguesReader, reader];
				// A stopped search still runs on in the background. Once `stopSearch` is cleared,
				// it must not report readers.
				if (!connectedReader && stopSearch)
					onReaders(readers.map((nearReader) => ({ ...nearReader, discoveryMethod }) as never));
				// Finding readers doesn't end the search: it stays open until it is stopped.
				return stopped;
			};
			// Lets a stop cut in at any point, also while the token or an answer is awaited.
			const result = await Promise.race([search(), stopped]);
			// `stopSearch` stays set during this delay, so a new search is still refused.
			if (result === "stopped") await simulateStep(0.3);
			stopSearch = undefined;
			return result === "stopped" ? {} : result;
		},
		async cancelDiscovering() {
			// Success means only that the stop was signalled. The search has ended when the
			// promise of `discoverReaders` resolves.
			if (!stopSearch) return failure("CANCEL_FAILED");
			stopSearch();
			return {};
		},
		connectReader: (argument: { reader: { serialNumber?: string } }) =>
			runExclusively(async () => {
				// Comes before the checks, so the search ends even if connecting then fails.
				stopSearch?.();
				if (connectedReader) return failure("ALREADY_CONNECTED_TO_READER");
				const credentialsFailure = await ensureCredentials();
				if (credentialsFailure) return credentialsFailure;
				const connection = await outside.ask("does the card reader connect?", "at once");
				await simulateStep();
				if (connection === "never")
					return failure("BLUETOOTH_DISCONNECTED", "The reader was disconnected");
				if (connection === "after an update") {
					for (const progress of [0, 0.25, 0.5, 0.75, 1]) {
						onUpdate(progress);
						await simulateStep(0.5);
					}
					onUpdate();
				}
				// Set only after any update has finished, so until then `getConnectedReader` gives
				// null.
				connectedReader = argument.reader;
				return argument;
			}),
		async disconnectReader() {
			if (!connectedReader) return failure("NOT_CONNECTED_TO_READER");
			// A running `collectPaymentMethod` then ends with "CANCELED". The reader counts as
			// connected until the delay below is over.
			stopReading?.();
			await simulateStep();
			connectedReader = undefined;
			paymentCopies.clear();
			return {};
		},

		async retrievePaymentIntent(secret: string) {
			const credentialsFailure = await ensureCredentials();
			if (credentialsFailure) return credentialsFailure;
			await simulateStep(0.3);
			// Only an unknown secret starts a new payment. After "unheard", retrieving again
			// therefore finds "requiresCapture", and the app can tell that the money is held.
			if (!payments.has(secret)) payments.set(secret, { status: "requiresPaymentMethod" });
			return paymentCopies.add(secret);
		},
		collectPaymentMethod: (argument: PaymentArgument) =>
			runExclusively(async () => {
				if (!connectedReader) return failure("NOT_CONNECTED_TO_READER");
				const knownPayment = paymentCopies.find(argument);
				if (!knownPayment) return paymentNotFound();
				const { stop, stopped } = createStopSignal();
				// Set before the question, so the reading can be cancelled while the answer is
				// awaited. The stop is remembered and takes effect in the race below.
				stopReading = stop;
				const card = await outside.ask("the client's card?", "approved");
				const result = await Promise.race([simulateStep(), stopped]);
				// From here on, cancelling gives "CANCEL_FAILED", as the reading can no longer be
				// stopped.
				stopReading = undefined;
				if (result === "stopped") {
					await simulateStep(0.3);
					return failure("CANCELED", "The command was cancelled");
				}
				if (card === "timed out") return failure("CARD_READ_TIMED_OUT", "No card was read");
				if (card === "cancelled") return failure("CANCELED_BY_READER", "The customer cancelled");
				if (card === "lost") {
					connectedReader = undefined;
					return failure("BLUETOOTH_DISCONNECTED", "The reader was disconnected");
				}
				// Changes the entry in `payments` itself. The card is kept there because
				// `confirmPaymentIntent` chooses its outcome by it.
				Object.assign(knownPayment.payment, { status: "requiresConfirmation", card });
				return paymentCopies.toResult(knownPayment.uuid);
			}),
		cancelCollectPaymentMethod: async () => {
			if (!stopReading) return failure("CANCEL_FAILED");
			stopReading();
			return {};
		},
		confirmPaymentIntent: (argument: PaymentArgument) =>
			runExclusively(async () => {
				const knownPayment = paymentCopies.find(argument);
				if (!knownPayment) return paymentNotFound();
				const { payment, secret, uuid } = knownPayment;
				// The long delay outlasts the app's time limit. The library stays busy throughout,
				// and the money is still held at the end.
				await simulateStep(payment.card === "late" ? 40 : 1);
				// Returns before the status changes, so no money is held and the payment stays at
				// "requiresConfirmation".
				if (payment.card === "unreachable")
					return failure("STRIPE_API_CONNECTION_ERROR", "No connection to the card processor");
				if (payment.card === "declined") {
					// Lets the same payment be tried with another card.
					payment.status = "requiresPaymentMethod";
					const message = "Your card was declined.";
					// The hint is only in the outer message. `toFailure` prefers the one in
					// `apiError`, so the app reports just "Your card was declined."
					const { error } = failure("DECLINED_BY_STRIPE_API", `${message} Ask for another card.`);
					return { error: { ...error, apiError: { message } } };
				}
				payment.status = "requiresCapture";
				// Reported before the check for "unheard", because in that case the money is held
				// although the app receives an error.
				outside.report("money held", paymentIdOf(secret));
				if (payment.card === "unheard")
					return failure("REQUEST_TIMED_OUT", "No answer from the card processor");
				return paymentCopies.toResult(uuid);
			}),
		// Needs no connected reader, only a current copy, so money can be released after
		// disconnecting once the payment is retrieved again.
		cancelPaymentIntent: (argument: PaymentArgument) =>
			runExclusively(async () => {
				const knownPayment = paymentCopies.find(argument);
				if (!knownPayment) return paymentNotFound();
				await simulateStep(0.3);
				knownPayment.payment.status = "canceled";
				outside.report("money freed", paymentIdOf(knownPayment.secret));
				return paymentCopies.toResult(knownPayment.uuid);
			}),
	};
	// Contains only what the app reads of the library's records.
	return library as unknown as Terminal;
}
