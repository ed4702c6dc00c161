import { declareFonts, drawPhoneFrame, isWideWindow } from "./page";

if (isWideWindow()) {
	drawPhoneFrame();
} else {
	declareFonts();
	// Not imports: the app's code must not run for the page around the frame. The first one teaches the
	// page to load scripts.
	require("expo");
	require("./start");
}
