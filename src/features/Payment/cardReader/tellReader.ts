import { cardReader, type ReaderCommand } from "@/platform/cardReader";

export const tellReader = (command: ReaderCommand): void =>
	cardReader.cardReaderPostMessageWithPayload(JSON.stringify(command));

/** Stops everything that the reader is doing. */
export function cancelNativePaymentReaderProcesses(): void {
	tellReader({ actionName: "cancelCollectPayment" });
	tellReader({ actionName: "cancelDiscoverReaders" });
	tellReader({ actionName: "disconnectReader" });
}
