import { NativeModules } from "react-native";
import type { ReaderEvent } from "./types";

jest.mock("expo-location", () => ({}));
jest.mock("@stripe/stripe-terminal-react-native/lib/module/functions", () => ({
	initialize: async () => ({}),
	getConnectedReader: async () => {
		throw new Error("Native bridge returned null or undefined");
	},
}));

test("a payment continues with the search for a reader if the phone can't tell whether one is connected", async () => {
	NativeModules.StripeTerminalReactNative = {
		getConstants: () => ({}),
		addListener: () => undefined,
		removeListeners: () => undefined,
	};
	const { cardReader } = jest.requireActual<typeof import("./index")>("./index");
	const heard = new Promise<ReaderEvent>((resolve) => void cardReader.listen(resolve));
	cardReader.cardReaderPostMessageWithPayload('{"actionName":"findConnectedReader"}');
	expect((await heard).detail).toEqual({
		action: "onFindConnectedReaderComplete",
		extra: { reader: undefined },
	});
});
