import { outside } from "../outside";
import { createScreenPrivacy } from "./createScreenPrivacy";

declare module "../outside" {
	interface Reports {
		/** Whether screenshots and the app switcher are blocked from showing the screen. */
		"screen hidden": boolean;
	}
}

export const screenPrivacy = createScreenPrivacy((isHidden) =>
	outside.report("screen hidden", isHidden),
);
