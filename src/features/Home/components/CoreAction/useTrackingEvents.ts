import { CTA_CLICKED, recordEvent } from "@/utils/analytics";

const track = (interaction: string) => (attributes: { coreAction: string }) =>
	recordEvent({
		name: CTA_CLICKED,
		customAttributes: { source: "Home", interaction, ...attributes },
		sendToAmplitude: true,
	});
const events = {
	trackDismissedCoreAction: track("Dismissed Core Action"),
	trackClickedCoreActionCTA: track("Clicked Core Action CTA"),
};

export const useTrackingEvents = (): typeof events => events;
