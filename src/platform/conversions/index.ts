import { settings } from "../settings";
import type { Conversions } from "./types";

/** Google compares the address on the phone itself; nobody gets to see it. */
export const conversions: Conversions = {
	async signedUp(email) {
		if (!settings.FIREBASE_IOS_FILE) return;
		const { getAnalytics, initiateOnDeviceConversionMeasurementWithEmailAddress } = await import(
			"@react-native-firebase/analytics"
		);
		await initiateOnDeviceConversionMeasurementWithEmailAddress(getAnalytics(), email);
	},
};
