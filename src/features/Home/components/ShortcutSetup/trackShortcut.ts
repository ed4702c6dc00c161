import { recordEvent } from "@/utils/analytics";

export const trackShortcut = (title: string) =>
	recordEvent({
		name: "interacted_with_app_shortcut",
		customAttributes: { title },
		sendToAmplitude: true,
	});
