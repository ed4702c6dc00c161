import { CTA_CLICKED, useRecordEvent } from "@/utils/analytics";

const createClickEvent = (destination: string) => ({
	name: CTA_CLICKED,
	customAttributes: { destination, source: "Home" },
	sendToAmplitude: true,
});

export const useTrackingEvents = () => ({
	trackClickedVisitCard: useRecordEvent(createClickEvent("Visit")),
	trackScheduleNewJob: useRecordEvent(createClickEvent("Create Job")),
});
