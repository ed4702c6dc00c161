import { gql, type TypedDocumentNode } from "@apollo/client";
import { useFragment } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { nameInText } from "@/utils/format";
import { messages } from "./messages";
import type { InvoiceTitleFragment } from "./useInvoiceTitle.generated";

const INVOICE_TITLE: TypedDocumentNode<InvoiceTitleFragment> = gql`
	fragment InvoiceTitle on Invoice {
		id
		amounts {
			total
		}
		client {
			id
			name
		}
	}
`;

export function useInvoiceTitle(clientName?: string | null, total?: number | null): string {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const amount = formatCurrency(total);
	const name = nameInText(clientName) || formatMessage(messages.defaultClientName);
	if (!amount) return formatMessage(messages.invoiceTitleWithOutPrice, { name });
	const title = formatMessage(messages.invoiceTitleWithPrice, { name, amount });
	// Prevents a line break within "for $310.85".
	return title.replace(` ${amount}`, () => `\u00a0${amount}`);
}

/** The title from the cache, if a list has loaded the invoice. */
export function useCachedInvoiceTitle(invoiceId: string): string | undefined {
	const { data } = useFragment({
		fragment: INVOICE_TITLE,
		from: invoiceId ? { __typename: "Invoice", id: invoiceId } : null,
	});
	const title = useInvoiceTitle(data?.client?.name, data?.amounts?.total);
	return data?.client?.name ? title : undefined;
}
