import { CTA_CLICKED, useRecordEvent } from "@/utils/analytics";

const event = (destination: string) => ({
	name: CTA_CLICKED,
	customAttributes: { destination, source: "Home" },
	sendToAmplitude: true,
});

export const useTrackingEvents = () => ({
	trackClickedVisitCard: useRecordEvent(event("Visit")),
	trackScheduleNewJob: useRecordEvent(event("Create Job")),
});
