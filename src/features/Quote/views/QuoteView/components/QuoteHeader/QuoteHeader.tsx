import { useIntl } from "react-intl";
import { WorkObjectViewHeader } from "@/components/WorkObjectViewHeader";
import { getStatusLabel } from "@/utils/getStatusLabel";
import type { Quote } from "../../../../hooks";
import { QuoteActions } from "./QuoteActions";
import { QuoteSubHeader, quoteSubHeaderDates } from "./QuoteSubHeader";
import { useQuoteTitle } from "./useQuoteTitle";

interface QuoteHeaderProps {
	quote: Quote;
	onActing: (isActing: boolean) => void;
}

export const quoteIcon = { name: "quote", color: "quote" } as const;

/** For whom, how much and how far it has come, with what can be done next. */
export function QuoteHeader({ quote, onActing }: QuoteHeaderProps) {
	const { formatMessage } = useIntl();
	const dates = quoteSubHeaderDates(quote);
	return (
		<WorkObjectViewHeader
			icon={quoteIcon}
			status={getStatusLabel(quote.quoteStatus, formatMessage)}
			title={useQuoteTitle(quote.quoteNumber, quote.client.name, quote.amounts?.total)}
			subtitle={quote.title}
		>
			{dates ? <QuoteSubHeader {...dates} /> : null}
			<QuoteActions quote={quote} onActing={onActing} />
		</WorkObjectViewHeader>
	);
}
