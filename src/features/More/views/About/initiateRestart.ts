import { alerts } from "@/platform/alerts";
import { device } from "@/platform/device";

/** Starts the app anew, once its owner agrees: what is logged is decided when it starts. */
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
