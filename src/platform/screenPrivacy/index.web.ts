import { outside } from "../outside";
import { counted } from "./counted";

declare module "../outside" {
	interface Reports {
		/** Whether screenshots and the app switcher are blocked from showing the screen. */
		"screen hidden": boolean;
	}
}

export const screenPrivacy = counted((isHidden) => outside.report("screen hidden", isHidden));
