import { CTA_CLICKED, recordEvent } from "@/utils/analytics";

const trackClickedProductMarketingCTA = (attributes: { name: string }) =>
	recordEvent({
		name: CTA_CLICKED,
		customAttributes: {
			source: "Home",
			interaction: "Clicked Product Marketing CTA",
			...attributes,
		},
		sendToAmplitude: true,
	});
const events = { trackClickedProductMarketingCTA };

export const useTrackingEvents = (): typeof events => events;
