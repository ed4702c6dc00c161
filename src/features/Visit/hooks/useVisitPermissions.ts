import { useMemo } from "react";
import { useAuthorize } from "@/providers/Authorization";

/** The user's rights to see and change visits. */
export function useVisitPermissions() {
	const { can } = useAuthorize();
	return useMemo(
		() => ({
			canStartTimer: can("startTimer"),
			canCompleteVisit: can("completeVisit"),
			canCreateVisit: can("createVisit"),
			canDeleteVisit: can("deleteVisit"),
			canEditDetails: can("editVisitDetails"),
			canEditSchedule: can("editSchedule"),
			canEditJobs: can("editJobs"),
			canViewClients: can("viewClients"),
			canViewNotes: can("viewJobNotes"),
			canEditNotes: can("editJobNotes"),
			canViewArrivalWindows: can("viewArrivalWindows"),
			canCreateInvoices: can("createInvoices") && can("viewPricing"),
		}),
		[can],
	);
}

export type VisitPermissions = ReturnType<typeof useVisitPermissions>;
