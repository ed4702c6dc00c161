import { useAuthorize } from "@/providers/Authorization";

/** What the client query may ask for, so that nobody gets what he mustn't see. */
export function useClientAuthorizations() {
	const { can } = useAuthorize();
	return {
		canViewClientNotes: can("viewClientNotes"),
		canViewRequests: can("viewRequests"),
		canViewQuotes: can("viewQuotes"),
		canViewJobs: can("viewJobs"),
		canViewInvoices: can("viewInvoices"),
		canViewPricing: can("viewPricing"),
		canViewSourceAttribution: can("editClients") && can("manageLeadAttribution"),
	};
}
