import { useAuthorize } from "@/providers/Authorization";

/** What the user may see of requests, and do with them. */
export function useRequestPermissions() {
	const { can } = useAuthorize();
	return {
		convertToJob: can("viewRequests") && can("createJobs"),
		convertToQuote: can("viewRequests") && can("createQuotes") && can("viewPricing"),
		completeAssignedToAssessments: can("createSchedule"),
		completeAllAssessments: can("manageSchedule"),
		deleteRequests: can("deleteRequests"),
		editRequests: can("editRequests"),
		editSchedule: can("editSchedule"),
		notesPermissions: {
			readNotes: can("viewRequestNotes"),
			writeNotes: can("editRequestNotes"),
		},
		viewJobs: can("viewJobs"),
		viewPricing: can("viewPricing"),
		viewQuotes: can("viewQuotes"),
		deleteSchedule: can("deleteSchedule"),
		sendSms: can("sendSms"),
	};
}

export type RequestPermissions = ReturnType<typeof useRequestPermissions>;
