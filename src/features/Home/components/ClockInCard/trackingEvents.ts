import { recordEvent } from "@/utils/analytics";

const track = (interactionType: string) => () =>
	recordEvent({
		name: "Timer widget interaction",
		customAttributes: { interactionType },
		sendToAmplitude: true,
	});

export const trackClockIn = track("Clock in");
export const trackClockOut = track("Clock out");
export const trackOpenVisit = track("Open visit");
export const trackCompleteVisit = track("Complete visit");
