import { useMutation } from "@apollo/client/react";
import type { InvoiceOrigin } from "@/graphql/enums";
import { INVOICE_CREATE_FROM_VISITS } from "./documents";

/** Bills visits of one job. It answers the new invoice's id, or throws why there is none. */
export function useInvoiceCreateFromVisitsMutation() {
	const [create, { loading, error }] = useMutation(INVOICE_CREATE_FROM_VISITS);
	const handleInvoiceCreateFromVisits = async (
		visitIds: string[],
		origin: InvoiceOrigin,
	): Promise<string> => {
		const { data } = await create({ variables: { visitIds, origin } });
		const { invoice, userErrors = [] } = data?.data ?? {};
		if (userErrors[0]) throw new Error(userErrors[0].message);
		if (!invoice) throw new Error();
		return invoice.id;
	};
	return { handleInvoiceCreateFromVisits, loading, error };
}
