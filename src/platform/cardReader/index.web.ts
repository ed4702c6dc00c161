import { inTime } from "@/utils/inTime";
import { outside } from "../outside";
import { createReader } from "./createReader";
import { type CardReader, TOKEN_TIME_LIMIT } from "./types";

declare module "../outside" {
	interface Questions {
		"does the phone take cards?": boolean;
		"is the card reader near?": boolean;
		"does the card reader connect?": "at once" | "after an update" | "never";
		/** "lost" ends the connection while the card is awaited. */
		"the client's card?": "approved" | "declined" | "lost";
		"the card reader after the capture?": "done" | "lost";
	}
}

const after = (milliseconds: number) =>
	new Promise((resolve) => setTimeout(resolve, globalThis.document ? milliseconds : 0));
const lost = { errorMessage: "The reader was disconnected", errorCode: 1100 };

/** A reader that isn't there, but behaves like one. */
export const cardReader: CardReader = createReader(({ ask }) => {
	const usedTokens = new Set<string>();
	let connected: { serialNumber: string; batteryLevel: number } | undefined;

	async function checkToken() {
		const { token } = await inTime(ask("fetchConnectionToken"), TOKEN_TIME_LIMIT);
		if (usedTokens.has(token)) throw new Error("The connection token was used already");
		usedTokens.add(token);
	}

	return {
		supportsTapToPay: () => outside.ask("does the phone take cards?", true),
		async ensureLocationPermission(_, { emit }) {
			await after(150);
			emit("onEnsureLocationPermissionComplete");
		},
		async turnOnBluetooth(_, { emit }) {
			await after(150);
			emit("onTurnOnBluetoothComplete");
		},
		findConnectedReader: async (_, { emit }) =>
			emit("onFindConnectedReaderComplete", { reader: connected }),
		async discoverReaders(_, { emit }) {
			try {
				await checkToken();
				const isNear = await outside.ask("is the card reader near?", true);
				await after(1200);
				if (!isNear) throw new Error("No reader was found");
				emit("onDiscoverReadersNext", { readers: [{ serialNumber: "CHB204909012345" }] });
			} catch (error) {
				emit("onDiscoverReadersError", { errorMessage: String(error) });
			}
		},
		async connectReader({ serialNumber }, { emit }) {
			const how = await outside.ask("does the card reader connect?", "at once");
			if (how === "never") return emit("onConnectReaderError", lost);
			if (how === "after an update") {
				for (const progress of [0, 0.25, 0.5, 0.75, 1]) {
					emit("onReaderUpdateProgress", { progress });
					await after(500);
				}
				emit("onReaderUpdateProgress", {});
			}
			await after(800);
			connected = { serialNumber, batteryLevel: 0.8 };
			emit("onConnectReaderComplete", { reader: connected });
		},
		async collectPayment(_, { emit, ask }) {
			const lose = () => {
				connected = undefined;
				emit("onCollectPaymentError", lost);
			};
			if (!connected) return lose();
			await ask("createPaymentIntent");
			const card = await outside.ask("the client's card?", "approved");
			await after(2500);
			if (card === "lost") return lose();
			if (card === "declined")
				return emit("onCollectPaymentError", { errorMessage: "Your card was declined." });
			const ending = await outside.ask("the card reader after the capture?", "done");
			const captured = ask("capturePaymentIntent");
			if (ending === "lost") return lose();
			await captured;
			await after(400);
			emit("onCollectPaymentComplete");
		},
		async disconnectReader() {
			connected = undefined;
		},
	};
});

export type { ReaderCommand, ReaderEvent, ReaderInfo } from "./types";
