import { cardReader, type ReaderCommand, type ReaderEvent } from "@/platform/cardReader";
import type { BriskoLogger } from "../hooks/useBriskoLogging";
import type { ConnectedReader } from "../types";
import { sendReaderCommand } from "./readerCommands";

const DISCOVERY_TIMEOUT_MS = 10_000;
/** Long enough for the user to read the terms. */
const CONNECTION_TIMEOUT_MS = 180_000;

/** Ends the search for the phone's own reader and its connection, since only one reader can be connected at a time. */
export function releaseTapToPayReader(): void {
	sendReaderCommand({ actionName: "cancelDiscoverReaders" });
	sendReaderCommand({ actionName: "disconnectReader" });
}

/** Listens to the reader until `onEvent` returns true, time is up, or the returned function is called. */
function listenUntil(
	onEvent: (event: ReaderEvent["detail"]) => boolean,
	timeoutMs: number,
	onTimeout: () => void,
): () => void {
	const stopListening = () => {
		clearTimeout(timer);
		unsubscribe();
	};
	const unsubscribe = cardReader.listen(({ detail }) => {
		const isFinished = onEvent(detail);
		if (isFinished) stopListening();
	});
	const timer = setTimeout(() => {
		stopListening();
		onTimeout();
	}, timeoutMs);
	return stopListening;
}

/** Searches for the phone's own reader. `onEnd` gets none after an error or a timeout. Returns how to stop. */
export function discoverTapToPayReader(
	recordErrorLog: BriskoLogger["recordErrorLog"],
	onEnd: (reader?: { serialNumber: string }) => void,
): () => void {
	const component = "reader_discovery";
	const handleEvent = (event: ReaderEvent["detail"]): boolean => {
		if (event.action === "onDiscoverReadersNext") {
			const [reader] = event.extra.readers;
			if (!reader) return false;
			onEnd(reader);
			return true;
		}
		if (event.action === "onDiscoverReadersError") {
			const error = event.extra.errorMessage || "Unknown discovery error";
			recordErrorLog("Failed to pre-load reader discovery", { error, component });
			onEnd();
			return true;
		}
		return false;
	};
	const handleTimeout = () => {
		recordErrorLog("Reader discovery timed out", { timeoutMs: DISCOVERY_TIMEOUT_MS, component });
		sendReaderCommand({ actionName: "cancelDiscoverReaders" });
		onEnd();
	};
	const stopListening = listenUntil(handleEvent, DISCOVERY_TIMEOUT_MS, handleTimeout);
	sendReaderCommand({ actionName: "discoverReaders", isPaymentMethodTapToPay: true });
	return stopListening;
}

type ConnectCommand = Extract<ReaderCommand, { actionName: "connectReader" }>;

interface ConnectionCallbacks {
	recordErrorLog: BriskoLogger["recordErrorLog"];
	/** The reader is undefined if the phone doesn't name it. */
	onConnect: (reader: ConnectedReader | undefined, event: ReaderEvent["detail"]) => void;
	/** The phone's own errors have an `errorCode`. */
	onError: (error: Error & { errorCode?: number }) => void;
}

/** Connects the phone's own reader, which may first show its terms. Returns how to stop waiting for it. */
export function connectTapToPayReader(
	options: Omit<ConnectCommand, "actionName" | "isPaymentMethodTapToPay">,
	{ recordErrorLog, onConnect, onError }: ConnectionCallbacks,
): () => void {
	const component = "reader_connection";
	const handleEvent = (event: ReaderEvent["detail"]): boolean => {
		if (event.action === "onConnectReaderComplete") {
			const { serialNumber, batteryLevel } = event.extra.reader;
			onConnect(serialNumber ? { serialNumber, batteryLevel } : undefined, event);
			return true;
		}
		if (event.action === "onConnectReaderError") {
			const { errorMessage: error = "Unknown connection error", errorCode } = event.extra;
			recordErrorLog("Failed to pre-load reader connection", { error, errorCode, component });
			onError(Object.assign(new Error(error), { errorCode }));
			return true;
		}
		return false;
	};
	const handleTimeout = () => {
		recordErrorLog("Reader connection timed out", { timeoutMs: CONNECTION_TIMEOUT_MS, component });
		sendReaderCommand({ actionName: "disconnectReader" });
		onError(new Error("Connection timeout"));
	};
	const stopListening = listenUntil(handleEvent, CONNECTION_TIMEOUT_MS, handleTimeout);
	sendReaderCommand({ actionName: "connectReader", ...options, isPaymentMethodTapToPay: true });
	return stopListening;
}
