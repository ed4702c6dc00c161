import type { Nfc } from "./types";

/** NFC is always on on an iPhone. */
export const nfc: Nfc = {
	isEnabled: async () => true,
	openSettings: async () => undefined,
};
