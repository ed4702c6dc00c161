import * as React from "react";
import { settings } from "@/platform/settings";

/** In development and if enabled, reports components that re-render unnecessarily. */
export function installRenderTracker(): void {
	// This condition removes the tool from production builds.
	if (__DEV__) {
		if (settings.WHY_DID_YOU_RENDER_ENABLED !== "true") return;
		const track = require("@welldone-software/why-did-you-render");
		track(React, { trackAllPureComponents: false });
	}
}
