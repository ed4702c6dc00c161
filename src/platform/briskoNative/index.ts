import { NativeEventEmitter, NativeModules } from "react-native";
import type { BriskoNative } from "./types";

const native = NativeModules.BriskoNative;
const emitter = native && new NativeEventEmitter(native);

export const briskoNative: BriskoNative = {
	startApp: () => native?.startApp(),
	setOneLinkListenerReady: () => native?.setOneLinkListenerReady(),
	listen(name, listener) {
		const subscription = emitter?.addListener(name, listener as (event: unknown) => void);
		return () => subscription?.remove();
	},
};

export { NATIVE_APP_EVENT_NAME, type NativeEvent } from "./types";
