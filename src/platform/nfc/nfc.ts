import type { Nfc } from "./types";

/** iPhones always have NFC switched on. */
export const nfc: Nfc = {
	isEnabled: async () => true,
	openSettings: async () => undefined,
};
