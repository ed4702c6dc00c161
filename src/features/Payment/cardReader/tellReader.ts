import { cardReader, type ReaderCommand } from "@/platform/cardReader";

export const tellReader = (command: ReaderCommand): void =>
	cardReader.cardReaderPostMessageWithPayload(JSON.stringify(command));

/** Ends whatever the reader is at. */
export function cancelNativePaymentReaderProcesses(): void {
	tellReader({ actionName: "cancelCollectPayment" });
	tellReader({ actionName: "cancelDiscoverReaders" });
	tellReader({ actionName: "disconnectReader" });
}
