import { CLICKED_BUTTON, recordEvent } from "@/utils/analytics";

export const recordCreateQuote = (source: string) =>
	recordEvent({
		name: CLICKED_BUTTON,
		customAttributes: { name: "Create Quote", source },
		sendToAmplitude: true,
	});
