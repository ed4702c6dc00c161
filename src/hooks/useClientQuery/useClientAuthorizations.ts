import { useAuthorize } from "@/providers/Authorization";

/** Which parts of the client the query may request, by the user's rights. */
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
