import * as React from "react";
import { settings } from "@/platform/settings";

/** In development, on request: tells which components are drawn again without need. */
export function installRenderTracker(): void {
	// The outer condition keeps the tool out of production builds.
	if (__DEV__) {
		if (settings.WHY_DID_YOU_RENDER_ENABLED !== "true") return;
		const track = require("@welldone-software/why-did-you-render");
		track(React, { trackAllPureComponents: false });
	}
}
