import { useIntl } from "react-intl";
import { WorkObjectViewHeader } from "@/components/WorkObjectViewHeader";
import { useQuotePermissions } from "@/modules/CreateSources";
import { getStatusLabel } from "@/utils/getStatusLabel";
import type { Quote } from "../../../../hooks";
import { isDepositDue } from "../../../../utils/deposit";
import { getActionsByQuoteState } from "../../../../utils/quoteActions";
import { QuoteActions } from "./QuoteActions";
import { QuoteSubHeader, quoteSubHeaderDates } from "./QuoteSubHeader";
import { useQuoteTitle } from "./useQuoteTitle";

export const quoteIcon = { name: "quote", color: "quote" } as const;

/** The client, the amount and the status, with the next actions. */
export function QuoteHeader({ quote }: { quote: Quote }) {
	const { formatMessage } = useIntl();
	const dates = quoteSubHeaderDates(quote);
	const title = useQuoteTitle(quote.quoteNumber, quote.client.name, quote.amounts?.total);
	const permissions = useQuotePermissions();
	const actions = getActionsByQuoteState(quote.quoteStatus, permissions, isDepositDue(quote));
	return (
		<WorkObjectViewHeader
			icon={quoteIcon}
			status={getStatusLabel(quote.quoteStatus, formatMessage)}
			title={title}
			subtitle={quote.title}
		>
			{dates ? <QuoteSubHeader {...dates} /> : null}
			{actions.length > 0 ? <QuoteActions quote={quote} actions={actions} /> : null}
		</WorkObjectViewHeader>
	);
}
