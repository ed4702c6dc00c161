/*
 * Joins the shared command handlers to the card processor's native module on a phone. Commands go
 * out through the functions that `loadLibrary` returns, and answers that arrive as native events
 * come back through the three callbacks it is given.
 */
import { requestForegroundPermissionsAsync } from "expo-location";
import { NativeEventEmitter, NativeModules } from "react-native";
import { createCommandHandlers } from "./createCommandHandlers";
import { createReader } from "./createReader";
import type { Terminal, TerminalEvents } from "./terminalCalls";
import { turnOnBluetooth } from "./turnOnBluetooth";
import type { CardReader } from "./types";

/** What the library's events bring. */
interface LibraryEvent {
	readers: Parameters<TerminalEvents["onReaders"]>[0];
	result: { progress: string };
}

/** The card processor's library, on the phone. */
export const cardReader: CardReader = createReader(async (context) =>
	createCommandHandlers(context, {
		loadLibrary({ onTokenNeeded, onReaders, onUpdate }) {
			// Required here rather than imported at the top, so the library is evaluated only when
			// `loadLibrary` runs.
			const terminal: Terminal = require("@stripe/stripe-terminal-react-native/lib/module/functions");
			const nativeModule = NativeModules.StripeTerminalReactNative;
			const eventNames = nativeModule.getConstants();
			const events = new NativeEventEmitter<Record<string, [LibraryEvent]>>(nativeModule);
			// The subscriptions are never removed here, so a second call of `loadLibrary` would
			// deliver each event twice.
			events.addListener(eventNames.FETCH_TOKEN_PROVIDER, onTokenNeeded);
			events.addListener(eventNames.UPDATE_DISCOVERED_READERS, ({ readers }) => onReaders(readers));
			// The progress arrives as text: "0.25" becomes 0.25.
			events.addListener(eventNames.REPORT_UPDATE_PROGRESS, ({ result }) =>
				onUpdate(Number(result.progress)),
			);
			// Called without a number, which `onUpdate` takes as the end of the update.
			events.addListener(eventNames.FINISH_INSTALLING_UPDATE, () => onUpdate());
			return terminal;
		},
		requestLocationPermission: async () => (await requestForegroundPermissionsAsync()).granted,
		turnOnBluetooth,
	}),
);

export type { ReaderCommand, ReaderEvent, ReaderInfo } from "./types";
