import { outside, takeStep } from "../outside";
import type { Terminal, TerminalEvents } from "./terminalWork";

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

type Status = "requiresPaymentMethod" | "requiresConfirmation" | "requiresCapture" | "canceled";
type Card = Awaited<ReturnType<typeof outside.ask<"the client's card?">>>;

/** The processor's payments, which outlive the connection to a reader. */
const payments = new Map<string, { status: Status; card?: Card }>();
const idOf = (secret: string) => secret.replace(/_secret.*$/, "");
const fault = (code: string, message = code) => ({
	error: { name: "StripeError", code, message },
});
const reader = { serialNumber: "CHB204909012345", batteryLevel: 0.8 };
const colleagues = { ...reader, serialNumber: "CHB204909012678" };

/**
 * Behaves like the card processor's library on a phone: the same order of steps, realistic delays, and one
 * command at a time. A cancelled command keeps it busy until it has ended.
 */
export function simulateTerminal({ onTokenWanted, onReaders, onUpdate }: TerminalEvents): Terminal {
	const usedTokens = new Set<string>();
	let hasCredentials = false;
	let tellToken: ((error?: string) => void) | undefined;
	let connected: { serialNumber?: string } | undefined;
	let isBusy = false;
	let stopSearch: (() => void) | undefined;
	let stopReading: (() => void) | undefined;
	/** The library's own copies of payments, which are lost with the connection. */
	const known = new Map<string, string>();

	async function needCredentials() {
		if (hasCredentials) return undefined;
		const told = new Promise<string | undefined>((resolve) => {
			tellToken = resolve;
		});
		onTokenWanted();
		const error = await told;
		hasCredentials = !error;
		return error && fault("CONNECTION_TOKEN_PROVIDER_ERROR", error);
	}
	async function alone<Result>(work: () => Promise<Result>) {
		if (isBusy) return fault("READER_BUSY", "The SDK is busy with another command");
		isBusy = true;
		try {
			return await work();
		} finally {
			isBusy = false;
		}
	}
	const broken = (begin: (stop: () => void) => void) =>
		new Promise<"stopped">((resolve) => begin(() => resolve("stopped")));
	const view = (uuid: string) => {
		const secret = known.get(uuid) ?? "";
		return { paymentIntent: { sdkUuid: uuid, status: payments.get(secret)?.status } };
	};
	const paymentOf = ({ paymentIntent }: { paymentIntent: { sdkUuid: string } }) => {
		const secret = known.get(paymentIntent.sdkUuid) ?? "";
		const payment = payments.get(secret);
		return payment && { payment, secret, uuid: paymentIntent.sdkUuid };
	};
	type Given = Parameters<typeof paymentOf>[0];
	const unknown = () => fault("INVALID_REQUIRED_PARAMETER", "No PaymentIntent was found");

	const library = {
		initialize: async () => ({}),
		async setConnectionToken(token?: string, error?: string) {
			const isUsed = token && usedTokens.has(token);
			if (token) usedTokens.add(token);
			tellToken?.(isUsed ? "The connection token was used already" : error);
			tellToken = undefined;
		},
		async clearCachedCredentials() {
			hasCredentials = false;
			known.clear();
			return {};
		},
		supportsReadersOfType: async () => ({
			readerSupportResult: await outside.ask("does the phone take cards?", true),
		}),
		getConnectedReader: async () => connected ?? null,

		async discoverReaders({ discoveryMethod }: { discoveryMethod: string }) {
			if (stopSearch) return fault("READER_BUSY", "Could not execute discoverReaders");
			const stopped = broken((stop) => {
				stopSearch = stop;
			});
			const search = async () => {
				const failure = await needCredentials();
				if (failure) return failure;
				const isNear = await outside.ask("is the card reader near?", true);
				await takeStep();
				if (!isNear) return fault("BLUETOOTH_SCAN_TIMED_OUT", "No reader was found");
				// While a reader is connected, no others are reported.
				const readers = isNear === true ? [reader] : [colleagues, reader];
				if (!connected && stopSearch)
					onReaders(readers.map((one) => ({ ...one, discoveryMethod }) as never));
				return stopped;
			};
			const ended = await Promise.race([search(), stopped]);
			if (ended === "stopped") await takeStep(0.3);
			stopSearch = undefined;
			return ended === "stopped" ? {} : ended;
		},
		async cancelDiscovering() {
			if (!stopSearch) return fault("CANCEL_FAILED");
			stopSearch();
			return {};
		},
		connectReader: (given: { reader: { serialNumber?: string } }) =>
			alone(async () => {
				stopSearch?.();
				if (connected) return fault("ALREADY_CONNECTED_TO_READER");
				const failure = await needCredentials();
				if (failure) return failure;
				const how = await outside.ask("does the card reader connect?", "at once");
				await takeStep();
				if (how === "never") return fault("BLUETOOTH_DISCONNECTED", "The reader was disconnected");
				if (how === "after an update") {
					for (const progress of [0, 0.25, 0.5, 0.75, 1]) {
						onUpdate(progress);
						await takeStep(0.5);
					}
					onUpdate();
				}
				connected = given.reader;
				return given;
			}),
		async disconnectReader() {
			if (!connected) return fault("NOT_CONNECTED_TO_READER");
			stopReading?.();
			await takeStep();
			connected = undefined;
			known.clear();
			return {};
		},

		async retrievePaymentIntent(secret: string) {
			const failure = await needCredentials();
			if (failure) return failure;
			await takeStep(0.3);
			if (!payments.has(secret)) payments.set(secret, { status: "requiresPaymentMethod" });
			const uuid = crypto.randomUUID();
			known.set(uuid, secret);
			return view(uuid);
		},
		collectPaymentMethod: (given: Given) =>
			alone(async () => {
				if (!connected) return fault("NOT_CONNECTED_TO_READER");
				const one = paymentOf(given);
				if (!one) return unknown();
				const stopped = broken((stop) => {
					stopReading = stop;
				});
				const card = await outside.ask("the client's card?", "approved");
				const ended = await Promise.race([takeStep(), stopped]);
				stopReading = undefined;
				if (ended === "stopped") {
					await takeStep(0.3);
					return fault("CANCELED", "The command was cancelled");
				}
				if (card === "timed out") return fault("CARD_READ_TIMED_OUT", "No card was read");
				if (card === "cancelled") return fault("CANCELED_BY_READER", "The customer cancelled");
				if (card === "lost") {
					connected = undefined;
					return fault("BLUETOOTH_DISCONNECTED", "The reader was disconnected");
				}
				Object.assign(one.payment, { status: "requiresConfirmation", card });
				return view(one.uuid);
			}),
		cancelCollectPaymentMethod: async () => {
			if (!stopReading) return fault("CANCEL_FAILED");
			stopReading();
			return {};
		},
		confirmPaymentIntent: (given: Given) =>
			alone(async () => {
				const one = paymentOf(given);
				if (!one) return unknown();
				const { payment, secret, uuid } = one;
				await takeStep(payment.card === "late" ? 40 : 1);
				if (payment.card === "unreachable")
					return fault("STRIPE_API_CONNECTION_ERROR", "No connection to the card processor");
				if (payment.card === "declined") {
					payment.status = "requiresPaymentMethod";
					const message = "Your card was declined.";
					const { error } = fault("DECLINED_BY_STRIPE_API", `${message} Ask for another card.`);
					return { error: { ...error, apiError: { message } } };
				}
				payment.status = "requiresCapture";
				outside.report("money held", idOf(secret));
				if (payment.card === "unheard")
					return fault("REQUEST_TIMED_OUT", "No answer from the card processor");
				return view(uuid);
			}),
		cancelPaymentIntent: (given: Given) =>
			alone(async () => {
				const one = paymentOf(given);
				if (!one) return unknown();
				await takeStep(0.3);
				one.payment.status = "canceled";
				outside.report("money freed", idOf(one.secret));
				return view(one.uuid);
			}),
	};
	// Contains only what the app reads of the library's records.
	return library as unknown as Terminal;
}
