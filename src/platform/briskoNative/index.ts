import * as Application from "expo-application";
import * as ExpoDevice from "expo-device";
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
		manufacturer: ExpoDevice.manufacturer ?? "",
		device: device.model(),
		OS: ExpoDevice.osName ?? "",
		OS_VERSION: device.systemVersion(),
		...(await native?.getAttributionIds?.()),
	}),
	session: (description) => native?.session(description),
	logout: () => native?.logout(),
	getIDFA: async () => (await native?.getIDFA()) ?? "",
	async presentProximityReaderDiscovery() {
		if (!native?.presentProximityReaderDiscovery) throw new Error("This phone has no such pages");
		await native.presentProximityReaderDiscovery();
	},
	async encryptStripeCardPin(pin) {
		if (!native?.encryptStripeCardPin) throw new Error("This phone can't encrypt a PIN");
		return native.encryptStripeCardPin(pin);
	},
	setOneLinkListenerReady: () => native?.setOneLinkListenerReady(),
	listen(name, listener) {
		const subscription = emitter?.addListener(name, listener as (event: unknown) => void);
		return () => subscription?.remove();
	},
};

export { NATIVE_APP_EVENT_NAME, type NativeEvent } from "./types";
