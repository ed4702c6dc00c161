import { recordEvent } from "@/utils/analytics";

export const recordShortcut = (title: string) =>
	recordEvent({
		name: "interacted_with_app_shortcut",
		customAttributes: { title },
		sendToAmplitude: true,
	});
