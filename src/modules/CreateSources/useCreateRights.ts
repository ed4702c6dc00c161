import { useMemo } from "react";
import { useAuthorize } from "@/providers/Authorization";

/** What a person may begin anew. Nobody can add a line to a quote or an invoice without seeing prices. */
export function useCreateRights() {
	const { can } = useAuthorize();
	return useMemo(() => {
		const seesPrices = can("viewPricing");
		return {
			clients: can("createClients"),
			requests: can("createRequests"),
			quotes: can("createQuotes") && seesPrices,
			jobs: can("createJobs"),
			invoices: can("createInvoices") && seesPrices,
			/** At a point of sale. */
			payments: can("createPOSPayments"),
			tasks: can("createTasks"),
			expenses: can("createExpenses"),
		};
	}, [can]);
}
