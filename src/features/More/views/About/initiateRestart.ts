import { alerts } from "@/platform/alerts";
import { device } from "@/platform/device";

/**
 * Starts the app anew, once its owner agrees: what is logged is decided when it starts. Android's app comes back by
 * itself too, so nobody is asked to reopen it.
 */
export const initiateRestart = (): void =>
	alerts.alert(
		"Restarting app...",
		"This will restart the application.",
		[
			{ text: "Cancel", style: "cancel" },
			{ text: "Proceed", onPress: device.restart },
		],
		{ cancelable: true },
	);
