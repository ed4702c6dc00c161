import * as Application from "expo-application";
import * as ExpoDevice from "expo-device";
import * as Tracking from "expo-tracking-transparency";
import { Platform } from "react-native";
import { device } from "../device";
import { listenToAnalyticsSession } from "./analyticsSession";
import { listenToLinks, readAttributionId, startLinks } from "./attribution";
import { iphoneModule } from "./iphoneModule";
import { type BriskoNative, NATIVE_APP_EVENT_NAME } from "./types";

const readDeviceInfoForToken = async () => ({
	deviceString: Platform.OS === "ios" ? "iOS" : "Android",
	version: device.appVersion(),
	versionCode: device.buildNumber(),
});
const readInstallationId = async () =>
	Platform.OS === "ios"
		? ((await Application.getIosIdForVendorAsync()) ?? "")
		: Application.getAndroidId();

/** Empty unless the user allows tracking. */
async function readAdvertisingId(): Promise<string> {
	const { granted } = await Tracking.getTrackingPermissionsAsync();
	if (!granted) return "";
	return Tracking.getAdvertisingId() ?? "";
}

export const briskoNative: BriskoNative = {
	// Nothing to do: `device.hideSplash` removes the splash screen.
	startApp: () => undefined,
	getDeviceInfoForTokenAsync: readDeviceInfoForToken,
	getDeviceInfoAsync: async () => ({
		...(await readDeviceInfoForToken()),
		UUID: await readInstallationId(),
		model: device.model(),
		manufacturer: ExpoDevice.manufacturer ?? "",
		device: device.model(),
		OS: ExpoDevice.osName ?? "",
		OS_VERSION: device.systemVersion(),
		appsFlyerId: await readAttributionId().catch(() => undefined),
		advertisingId: (await readAdvertisingId().catch(() => "")) || undefined,
	}),
	// The native side doesn't need to know who is signed in.
	session: () => undefined,
	logout: () => undefined,
	getIDFA: readAdvertisingId,
	async presentProximityReaderDiscovery() {
		if (!iphoneModule) throw new Error("This phone has no such pages");
		await iphoneModule.presentProximityReaderDiscovery();
	},
	encryptStripeCardPin: async (pin) => (await import("./encryptPin.native")).encryptPin(pin),
	setOneLinkListenerReady: () => void startLinks().catch(() => undefined),
	listen: (name, listener) =>
		name === NATIVE_APP_EVENT_NAME
			? listenToAnalyticsSession((extra) =>
					listener({ detail: { action: "setAmplitudeSessionId", extra } }),
				)
			: listenToLinks(listener),
};

export { NATIVE_APP_EVENT_NAME, type NativeEvent } from "./types";
