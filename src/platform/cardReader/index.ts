import type { Reader } from "@stripe/stripe-terminal-react-native";
import type * as Terminal from "@stripe/stripe-terminal-react-native/lib/module/functions";
import { requestForegroundPermissionsAsync } from "expo-location";
import { NativeEventEmitter, NativeModules } from "react-native";
import { inTime } from "@/utils/inTime";
import { createReader, type Talk } from "./createReader";
import { turnOnBluetooth } from "./turnOnBluetooth";
import { type CardReader, type ReaderInfo, TOKEN_TIME_LIMIT } from "./types";

/** Its own texts for what the app knows by numbers. */
const codes: Record<string, number> = {
	NOT_CONNECTED_TO_READER: 1100,
	BLUETOOTH_DISCONNECTED: 1100,
	USB_DISCONNECTED: 1100,
	ALREADY_CONNECTED_TO_READER: 1110,
};
const failureOf = (error: unknown) => {
	const { message, code, nativeErrorCode } = (error ?? {}) as {
		message?: string;
		code?: string;
		nativeErrorCode?: string;
	};
	return {
		errorMessage: message ?? String(error),
		// iPhones have numbers of their own, which tell more: closed terms are more than "CANCELED".
		errorCode: codes[code ?? ""] ?? (Number(nativeErrorCode) || undefined),
	};
};
const infoOf = ({ serialNumber, batteryLevel }: Reader.Type): ReaderInfo => ({
	serialNumber,
	batteryLevel,
});

/** Loaded when somebody first takes a card with it. */
const load = (): typeof Terminal =>
	require("@stripe/stripe-terminal-react-native/lib/module/functions");

/** Runs the card processor's library by the app's own commands. */
export const cardReader: CardReader = createReader(({ emit, ask }) => {
	let found: Reader.Type[] = [];
	let isTapToPay = false;
	/** What is being broken off: the library is busy until that is done. */
	let ending: Promise<unknown> = Promise.resolve();
	const breakOff = (work: (terminal: typeof Terminal) => Promise<unknown>) => {
		const done = Promise.all([ending, started?.then(work)]).catch(() => undefined);
		ending = done;
		return done.then(() => undefined);
	};
	let started: Promise<typeof Terminal> | undefined;

	async function start() {
		const terminal = load();
		const native = NativeModules.StripeTerminalReactNative;
		const names = native.getConstants();
		const events = new NativeEventEmitter(native);
		events.addListener(names.FETCH_TOKEN_PROVIDER, async () => {
			try {
				const { token } = await inTime(ask("fetchConnectionToken"), TOKEN_TIME_LIMIT);
				await terminal.setConnectionToken(token);
			} catch (error) {
				await terminal.setConnectionToken(undefined, String(error));
			}
		});
		events.addListener(
			names.UPDATE_DISCOVERED_READERS,
			({ readers }: { readers: Reader.Type[] }) => {
				found = readers;
				emit("onDiscoverReadersNext", {
					readers: readers.map(({ serialNumber = "", locationId }) => ({
						serialNumber,
						locationId,
					})),
				});
			},
		);
		events.addListener(names.REPORT_UPDATE_PROGRESS, (event: { result: { progress: string } }) =>
			emit("onReaderUpdateProgress", { progress: Number(event.result.progress) }),
		);
		events.addListener(names.FINISH_INSTALLING_UPDATE, () => emit("onReaderUpdateProgress", {}));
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

	async function collect({ ask }: Talk) {
		const terminal = await ready();
		const intent = await ask("createPaymentIntent");
		const retrieved = await terminal.retrievePaymentIntent(intent.secret);
		if (retrieved.error) throw retrieved.error;
		const { paymentIntent } = retrieved;
		const collected = await terminal.collectPaymentMethod({ paymentIntent });
		if (collected.error) throw collected.error;
		const confirmed = await terminal.confirmPaymentIntent({
			paymentIntent: collected.paymentIntent,
		});
		if (confirmed.error) throw confirmed.error;
		await ask("capturePaymentIntent");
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
			const { granted } = await requestForegroundPermissionsAsync();
			if (granted) emit("onEnsureLocationPermissionComplete");
			else emit("onEnsureLocationPermissionError", { errorMessage: "No location permission" });
		},
		async turnOnBluetooth(_, { emit }) {
			try {
				await turnOnBluetooth();
				emit("onTurnOnBluetoothComplete");
			} catch (error) {
				emit("onTurnOnBluetoothError", failureOf(error));
			}
		},
		async findConnectedReader(_, { emit }) {
			// Where it can't tell, the search for a reader says what is wrong.
			const reader = await ready()
				.then((terminal) => terminal.getConnectedReader())
				.catch(() => undefined);
			emit("onFindConnectedReaderComplete", { reader: reader ? infoOf(reader) : undefined });
		},
		async discoverReaders({ isPaymentMethodTapToPay }, { emit }) {
			isTapToPay = isPaymentMethodTapToPay;
			try {
				const terminal = await ready();
				await ending;
				const { error } = await terminal.discoverReaders({
					discoveryMethod: isTapToPay ? "tapToPay" : "bluetoothScan",
				});
				if (error) throw error;
			} catch (error) {
				emit("onDiscoverReadersError", failureOf(error));
			}
		},
		async connectReader(command, { emit }) {
			const { serialNumber, locationId } = command;
			try {
				const terminal = await ready();
				const reader = found.find((one) => one.serialNumber === serialNumber);
				if (!reader) throw new Error("The reader is gone");
				const { error, reader: connected } = await terminal.connectReader(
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
				if (error) throw error;
				emit("onConnectReaderComplete", { reader: infoOf(connected) });
			} catch (error) {
				emit("onConnectReaderError", failureOf(error));
			}
		},
		async collectPayment(_, talk) {
			const { emit } = talk;
			try {
				await collect(talk);
				emit("onCollectPaymentComplete");
			} catch (error) {
				emit("onCollectPaymentError", failureOf(error));
			}
		},
		cancelCollectPayment: async () =>
			void (await started?.then((terminal) => terminal.cancelCollectPaymentMethod())),
		cancelDiscoverReaders: () => breakOff((terminal) => terminal.cancelDiscovering()),
		// The next one who signs in may belong to another business.
		disconnectReader: () =>
			breakOff(async (terminal) => {
				await terminal.disconnectReader();
				await terminal.clearCachedCredentials();
			}),
	};
});

export type { ReaderCommand, ReaderEvent, ReaderInfo } from "./types";
