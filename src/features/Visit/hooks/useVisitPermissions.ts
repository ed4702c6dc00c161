import { useMemo } from "react";
import { useAuthorize } from "@/providers/Authorization";

/** What the person may see of visits, and do with them. */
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
			canViewJobs: can("viewJobs"),
			canViewClients: can("viewClients"),
			canViewJobForms: can("viewJobForms") && can("createSchedule"),
			canViewNotes: can("viewJobNotes"),
			canEditNotes: can("editJobNotes"),
			canViewArrivalWindows: can("viewArrivalWindows"),
			canCreateInvoices: can("createInvoices") && can("viewPricing"),
			canSendSms: can("sendSms"),
		}),
		[can],
	);
}

export type VisitPermissions = ReturnType<typeof useVisitPermissions>;
