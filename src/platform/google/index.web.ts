import { outside } from "../outside";
import type { Google } from "./types";

declare module "../outside" {
	interface Questions {
		/** An e-mail address, or undefined if the list of accounts is closed. An error makes the sign-in fail. */
		"which Google account?": string | undefined;
	}
}

export const google: Google = {
	isAvailable: () => true,
	async signIn() {
		try {
			const defaultAddress = globalThis.document ? "maya@greenfield.example" : undefined;
			const address = await outside.ask("which Google account?", defaultAddress);
			return address ? { token: `google:${address}` } : { cancelled: true };
		} catch (error) {
			return { error: String(error) };
		}
	},
};
