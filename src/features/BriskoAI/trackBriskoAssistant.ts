import { type Attributes, recordEvent } from "@/utils/analytics";

const ASSISTANT_AMPLITUDE_EVENT_NAME = "Interacted with Brisko Assistant";

export const trackBriskoAssistant = (attributes: Attributes): void =>
	recordEvent({
		name: ASSISTANT_AMPLITUDE_EVENT_NAME,
		sendToAmplitude: true,
		customAttributes: { ...attributes },
	});
