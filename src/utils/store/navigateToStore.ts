import { Linking, Platform } from "react-native";
import { device } from "@/platform/device";
import { settings } from "@/platform/settings";

function getStoreAddress(): string {
	if (Platform.OS === "android") return `market://details?id=${device.applicationId()}`;
	if (Platform.OS === "ios" && settings.APP_STORE_ID) {
		const country = device.country().toLowerCase();
		const countryPath = country ? `${country}/` : "";
		return `https://apps.apple.com/${countryPath}app/id${settings.APP_STORE_ID}`;
	}
	return "";
}

/** Opens the app's page in the phone's app store, if there is one. */
export async function navigateToStore(): Promise<void> {
	const address = getStoreAddress();
	if (!address) return;
	const canOpen = await Linking.canOpenURL(address);
	if (canOpen) await Linking.openURL(address);
}
