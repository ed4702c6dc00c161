import { Platform } from "react-native";
import { briskoNative } from "@/platform/briskoNative";
import { conversions } from "@/platform/conversions";
import { permissions } from "@/platform/permissions";

const isIOS = Platform.OS === "ios";

/** What led to the installation of the app: a part of every request that creates an account. */
export async function getInstallAttribution() {
	const { appsFlyerId, advertisingId } = await briskoNative.getDeviceInfoAsync();
	return {
		user_attribution: {
			apps_flyer_id: appsFlyerId,
			advertising_id: { type: isIOS ? "idfa" : "gaid", id: advertisingId },
		},
		platform: isIOS ? "ios_app" : "android_app",
	};
}

/** Reports a sign-up to the advertisement that led to it, if the user has agreed to tracking. */
export async function reportSignUpConversion(email: string): Promise<void> {
	if (!isIOS) return;
	const trackingPermission = await permissions.check("tracking");
	if (trackingPermission === "granted") await conversions.reportSignUp(email);
}
