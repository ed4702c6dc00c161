import { outside } from "../outside";
import type { Nfc } from "./types";

declare module "../outside" {
	interface Questions {
		"NFC?": "on" | "off" | "missing";
	}
	interface Reports {
		"NFC settings opened": undefined;
	}
}

export const nfc: Nfc = {
	isEnabled: async () => (await outside.ask("NFC?", "on")) === "on",
	openSettings: async () => outside.report("NFC settings opened", undefined),
};
