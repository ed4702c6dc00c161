import { alerts } from "@/platform/alerts";
import { device } from "@/platform/device";

/**
 * Restarts the app after a confirmation, since logging is set up at the start. Android's app comes back by itself
 * too, so the user isn't asked to reopen it. Not translated.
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
