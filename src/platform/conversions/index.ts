import { settings } from "../settings";
import type { Conversions } from "./types";

/** The address stays on the phone: Google's library compares it there. */
export const conversions: Conversions = {
	async reportSignUp(email) {
		if (!settings.FIREBASE_IOS_FILE) return;
		const { getAnalytics, initiateOnDeviceConversionMeasurementWithEmailAddress } = await import(
			"@react-native-firebase/analytics"
		);
		await initiateOnDeviceConversionMeasurementWithEmailAddress(getAnalytics(), email);
	},
};
