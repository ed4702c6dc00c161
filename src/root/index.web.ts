import { declareFonts, drawPhoneFrame, isWideWindow } from "./page";

if (isWideWindow()) {
	drawPhoneFrame();
} else {
	declareFonts();
	// `require` instead of imports, since the app's code must not run in the page around the frame. The first one enables
	// the page to load scripts.
	require("expo");
	require("./start");
}
