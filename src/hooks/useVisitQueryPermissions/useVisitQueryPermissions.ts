import { VisitLineItemQuantityFilter } from "@/graphql/enums";
import { useAuthorize } from "@/providers/Authorization";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** What the person may see of visits, for every query that spreads `VisitDetailsFragment`. */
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
