import { requestForegroundPermissionsAsync } from "expo-location";
import { NativeEventEmitter, NativeModules } from "react-native";
import { createReader } from "./createReader";
import { createTerminalWork, type Terminal, type TerminalEvents } from "./terminalWork";
import { turnOnBluetooth } from "./turnOnBluetooth";
import type { CardReader } from "./types";

/** What the library's events bring. */
interface News {
	readers: Parameters<TerminalEvents["onReaders"]>[0];
	result: { progress: string };
}

/** The card processor's library, on the phone. */
export const cardReader: CardReader = createReader(async (talk) =>
	createTerminalWork(talk, {
		load({ onTokenWanted, onReaders, onUpdate }) {
			const terminal: Terminal = require("@stripe/stripe-terminal-react-native/lib/module/functions");
			const native = NativeModules.StripeTerminalReactNative;
			const names = native.getConstants();
			const events = new NativeEventEmitter<Record<string, [News]>>(native);
			events.addListener(names.FETCH_TOKEN_PROVIDER, onTokenWanted);
			events.addListener(names.UPDATE_DISCOVERED_READERS, ({ readers }) => onReaders(readers));
			events.addListener(names.REPORT_UPDATE_PROGRESS, ({ result }) =>
				onUpdate(Number(result.progress)),
			);
			events.addListener(names.FINISH_INSTALLING_UPDATE, () => onUpdate());
			return terminal;
		},
		askForLocation: async () => (await requestForegroundPermissionsAsync()).granted,
		turnOnBluetooth,
	}),
);

export type { ReaderCommand, ReaderEvent, ReaderInfo } from "./types";
