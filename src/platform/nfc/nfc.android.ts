import { Linking } from "react-native";
import NfcManager from "react-native-nfc-manager";
import type { Nfc } from "./types";

export const nfc: Nfc = {
	// Without `start()`, which fails on phones that have none: only reading tags needs it.
	isEnabled: async () => (await NfcManager.isSupported()) && (await NfcManager.isEnabled()),
	openSettings: () => Linking.sendIntent("android.settings.NFC_SETTINGS"),
};
