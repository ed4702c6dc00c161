import * as Application from "expo-application";
import * as ExpoDevice from "expo-device";
import * as Tracking from "expo-tracking-transparency";
import { Platform } from "react-native";
import { device } from "../device";
import { listenToAnalyticsSession } from "./analyticsSession";
import { beginLinks, installationOfService, listenToLinks } from "./attribution";
import { own } from "./own";
import { type BriskoNative, NATIVE_APP_EVENT_NAME } from "./types";

const forToken = async () => ({
	deviceString: Platform.OS === "ios" ? "iOS" : "Android",
	version: device.appVersion(),
	versionCode: device.buildNumber(),
});
const installationId = async () =>
	Platform.OS === "ios"
		? ((await Application.getIosIdForVendorAsync()) ?? "")
		: Application.getAndroidId();

/** Empty unless the user allows tracking. */
async function advertisingId(): Promise<string> {
	const { granted } = await Tracking.getTrackingPermissionsAsync();
	return (granted && Tracking.getAdvertisingId()) || "";
}

export const briskoNative: BriskoNative = {
	// Nothing to do: `device.hideSplash` removes the splash screen.
	startApp: () => undefined,
	getDeviceInfoForTokenAsync: forToken,
	getDeviceInfoAsync: async () => ({
		...(await forToken()),
		UUID: await installationId(),
		model: device.model(),
		manufacturer: ExpoDevice.manufacturer ?? "",
		device: device.model(),
		OS: ExpoDevice.osName ?? "",
		OS_VERSION: device.systemVersion(),
		appsFlyerId: await installationOfService().catch(() => undefined),
		advertisingId: (await advertisingId().catch(() => "")) || undefined,
	}),
	// The native side doesn't need to know who is signed in.
	session: () => undefined,
	logout: () => undefined,
	getIDFA: advertisingId,
	async presentProximityReaderDiscovery() {
		if (!own) throw new Error("This phone has no such pages");
		await own.presentProximityReaderDiscovery();
	},
	encryptStripeCardPin: async (pin) => (await import("./encryptPin.native")).encryptPin(pin),
	setOneLinkListenerReady: () => void beginLinks().catch(() => undefined),
	listen: (name, listener) =>
		name === NATIVE_APP_EVENT_NAME
			? listenToAnalyticsSession((extra) =>
					listener({ detail: { action: "setAmplitudeSessionId", extra } }),
				)
			: listenToLinks(listener),
};

export { NATIVE_APP_EVENT_NAME, type NativeEvent } from "./types";
