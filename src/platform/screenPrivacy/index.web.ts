import { outside } from "../outside";
import { counted } from "./counted";

declare module "../outside" {
	interface Reports {
		/** Whether pictures of the screen, and the list of open apps, show nothing now. */
		"screen hidden": boolean;
	}
}

export const screenPrivacy = counted((isHidden) => outside.report("screen hidden", isHidden));
