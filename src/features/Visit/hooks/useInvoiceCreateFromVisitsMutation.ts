import { useMutation } from "@apollo/client/react";
import type { InvoiceOrigin } from "@/graphql/enums";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { INVOICE_CREATE_FROM_VISITS } from "./documents";

/** Bills visits of one job and returns the new invoice's id. Rejects with a `FormSubmitError`. */
export function useInvoiceCreateFromVisitsMutation() {
	const [create] = useMutation(INVOICE_CREATE_FROM_VISITS);
	const handleInvoiceCreateFromVisits = async (
		visitIds: string[],
		origin: InvoiceOrigin,
	): Promise<string> => {
		const { data } = await apolloFormSubmitPromise(() =>
			create({ variables: { visitIds, origin } }),
		);
		if (!data?.invoice) throw new Error("The service made no invoice");
		return data.invoice.id;
	};
	return { handleInvoiceCreateFromVisits };
}
