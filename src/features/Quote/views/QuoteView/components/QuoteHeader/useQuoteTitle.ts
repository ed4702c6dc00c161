import { gql, type TypedDocumentNode } from "@apollo/client";
import { useFragment } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { useQuotePermissions } from "@/modules/CreateSources";
import { nameInText } from "@/utils/format";
import { messages } from "./messages";
import type { QuoteTitleFragment } from "./useQuoteTitle.generated";

const QUOTE_TITLE: TypedDocumentNode<QuoteTitleFragment> = gql`
	fragment QuoteTitle on Quote {
		id
		quoteNumber
		amounts {
			total
		}
		client {
			id
			name
		}
	}
`;

export function useQuoteTitle(
	quoteNumber: string | undefined,
	clientName: string | null | undefined,
	total: number | null | undefined,
): string {
	const { formatMessage } = useIntl();
	const { showPricing } = useQuotePermissions();
	const formatCurrency = useCurrencyFormat();
	const amount = formatCurrency(total ?? 0) ?? "";
	const name = nameInText(clientName) || formatMessage(messages.defaultClientName);
	if (!showPricing) return formatMessage(messages.quoteTitle, { quoteNumber, name });
	const title = formatMessage(messages.quoteTitleWithAmount, { quoteNumber, name, amount });
	// Prevents a line break within "for $310.85".
	return title.replace(` ${amount}`, () => `\u00a0${amount}`);
}

/** The title from the cache, if a list has loaded the quote. */
export function useCachedQuoteTitle(quoteId: string): string | undefined {
	const { data } = useFragment({
		fragment: QUOTE_TITLE,
		from: quoteId ? { __typename: "Quote", id: quoteId } : null,
	});
	const title = useQuoteTitle(data?.quoteNumber, data?.client?.name, data?.amounts?.total);
	const { showPricing } = useQuotePermissions();
	const hasNumberAndName = data?.quoteNumber && data.client?.name;
	const hasAmount = !showPricing || typeof data?.amounts?.total === "number";
	return hasNumberAndName && hasAmount ? title : undefined;
}
