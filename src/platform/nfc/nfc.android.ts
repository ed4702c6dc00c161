import { Linking } from "react-native";
import NfcManager from "react-native-nfc-manager";
import type { Nfc } from "./types";

export const nfc: Nfc = {
	// `start()` isn't called: it fails on phones without NFC, and is only needed to read tags.
	isEnabled: async () => (await NfcManager.isSupported()) && (await NfcManager.isEnabled()),
	openSettings: () => Linking.sendIntent("android.settings.NFC_SETTINGS"),
};
