import { VisitLineItemQuantityFilter } from "@/graphql/enums";
import { useAuthorize } from "@/providers/Authorization";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** Which parts of a visit the user may see, for every query that uses `VisitDetailsFragment`. */
export function useVisitQueryPermissions() {
	const { can } = useAuthorize();
	const { flagEnabled } = useFlags();
	return {
		canViewJobs: can("viewJobs"),
		canViewClients: can("viewClients"),
		canViewInvoices: can("viewInvoices"),
		canViewJobNotes: can("viewJobNotes"),
		canViewJobQuote: can("viewJobs") && can("viewQuotes"),
		canViewJobForms: can("viewJobForms") && can("createSchedule"),
		canViewPricing: can("viewPricing"),
		isJobFormPrefetchEnabled: flagEnabled(FLAGS.JobFormPrefetch),
		lineItemQuantityFilter: VisitLineItemQuantityFilter.ONLY_NON_ZERO,
	};
}
