import type { Nfc } from "./types";

/** On an iPhone it is always on. */
export const nfc: Nfc = {
	isEnabled: async () => true,
	openSettings: async () => undefined,
};
