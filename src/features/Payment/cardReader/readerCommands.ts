import { cardReader, type ReaderCommand } from "@/platform/cardReader";

export const sendReaderCommand = (command: ReaderCommand): void =>
	cardReader.cardReaderPostMessageWithPayload(JSON.stringify(command));

/** Stops everything that the reader is doing. */
export function cancelNativePaymentReaderProcesses(): void {
	sendReaderCommand({ actionName: "cancelCollectPayment" });
	sendReaderCommand({ actionName: "cancelDiscoverReaders" });
	sendReaderCommand({ actionName: "disconnectReader" });
}
