import { Linking, Platform } from "react-native";
import { device } from "@/platform/device";
import { settings } from "@/platform/settings";

function storeAddress(): string {
	if (Platform.OS === "android") return `market://details?id=${device.applicationId()}`;
	if (Platform.OS === "ios" && settings.APP_STORE_ID) {
		const country = device.country().toLowerCase();
		return `https://apps.apple.com/${country && `${country}/`}app/id${settings.APP_STORE_ID}`;
	}
	return "";
}

/** Opens the app's page in the phone's app store, if there is one. */
export async function navigateToStore(): Promise<void> {
	const address = storeAddress();
	if (address && (await Linking.canOpenURL(address))) await Linking.openURL(address);
}
