import { Platform } from "react-native";
import { briskoNative } from "@/platform/briskoNative";
import { conversions } from "@/platform/conversions";
import { permissions } from "@/platform/permissions";

const isIOS = Platform.OS === "ios";

/** What brought the app onto this phone, as the service wants to know it with a new account. */
export async function originOfInstall() {
	const { appsFlyerId, advertisingId } = await briskoNative.getDeviceInfoAsync();
	return {
		user_attribution: {
			apps_flyer_id: appsFlyerId,
			advertising_id: { type: isIOS ? "idfa" : "gaid", id: advertisingId },
		},
		platform: isIOS ? "ios_app" : "android_app",
	};
}

/** Counts a sign-up for the advertisement that led to it, where the person has agreed to be tracked. */
export async function measureSignUp(email: string): Promise<void> {
	if (isIOS && (await permissions.check("tracking")) === "granted")
		await conversions.signedUp(email);
}
