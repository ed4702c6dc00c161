import { declareFonts, drawPhoneFrame, isWideWindow } from "./page";

if (isWideWindow()) {
	drawPhoneFrame();
} else {
	declareFonts();
	// Not an import: the app's code must not run for the page around the frame.
	require("./start");
}
