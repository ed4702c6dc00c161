import { alerts } from "../alerts";
import { outside } from "../outside";
import type { SharedText, Sharing } from "./types";

declare module "../outside" {
	interface Reports {
		"text shared": SharedText;
	}
}

/** Shows the text that a phone would offer to other apps. */
export const sharing: Sharing = {
	async shareText(shared) {
		outside.report("text shared", shared);
		alerts.alert("A phone offers this to its apps", shared.text);
	},
};
