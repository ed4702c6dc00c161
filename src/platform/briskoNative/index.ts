import * as Application from "expo-application";
import { NativeEventEmitter, NativeModules, Platform } from "react-native";
import { device } from "../device";
import type { BriskoNative } from "./types";

const native = NativeModules.BriskoNative;
const emitter = native && new NativeEventEmitter(native);

const forToken = async () => ({
	deviceString: Platform.OS === "ios" ? "iOS" : "Android",
	version: device.appVersion(),
	versionCode: device.buildNumber(),
});
const installationId = async () =>
	Platform.OS === "ios"
		? ((await Application.getIosIdForVendorAsync()) ?? "")
		: Application.getAndroidId();

export const briskoNative: BriskoNative = {
	startApp: () => native?.startApp(),
	getDeviceInfoForTokenAsync: forToken,
	getDeviceInfoAsync: async () => ({
		...(await forToken()),
		UUID: await installationId(),
		model: device.model(),
		...(await native?.getAttributionIds?.()),
	}),
	session: (description) => native?.session(description),
	logout: () => native?.logout(),
	getIDFA: async () => (await native?.getIDFA()) ?? "",
	async presentProximityReaderDiscovery() {
		if (!native?.presentProximityReaderDiscovery) throw new Error("This phone has no such pages");
		await native.presentProximityReaderDiscovery();
	},
	setOneLinkListenerReady: () => native?.setOneLinkListenerReady(),
	listen(name, listener) {
		const subscription = emitter?.addListener(name, listener as (event: unknown) => void);
		return () => subscription?.remove();
	},
};

export { NATIVE_APP_EVENT_NAME, type NativeEvent } from "./types";
