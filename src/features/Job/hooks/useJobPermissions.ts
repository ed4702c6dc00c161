import { useMemo } from "react";
import { useAuthorize } from "@/providers/Authorization";

/** The user's rights to see and change jobs. */
export function useJobPermissions() {
	const { can } = useAuthorize();
	return useMemo(
		() => ({
			canEditJobs: can("editJobs"),
			canDeleteJobs: can("deleteJobs"),
			canViewJobForms: can("viewJobForms"),
			canViewNotes: can("viewJobNotes"),
			canEditNotes: can("editJobNotes"),
			canViewPricing: can("viewPricing"),
			canViewVisits: can("viewSchedule"),
			canCreateVisits: can("createVisit"),
			canViewArrivalWindows: can("viewArrivalWindows"),
			canViewRequests: can("viewRequests"),
			canViewQuotes: can("viewQuotes"),
			canViewInvoices: can("viewInvoices"),
			canCreateInvoices: can("createInvoices"),
			canViewPaymentSchedule: can("progressInvoicingSchedules"),
			canOfferFinancing: can("viewWisetack"),
			canViewSalesperson: can("viewSalespersonAttribution"),
			canViewClients: can("viewClients"),
			canSendSms: can("sendSms"),
		}),
		[can],
	);
}

export type JobPermissions = ReturnType<typeof useJobPermissions>;
