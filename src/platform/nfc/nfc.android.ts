import { Linking } from "react-native";
import NfcManager from "react-native-nfc-manager";
import type { Nfc } from "./types";

export const nfc: Nfc = {
	async isEnabled() {
		await NfcManager.start();
		return (await NfcManager.isSupported()) && (await NfcManager.isEnabled());
	},
	openSettings: () => Linking.sendIntent("android.settings.NFC_SETTINGS"),
};
