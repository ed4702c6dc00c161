import { useIntl } from "react-intl";
import { TitledDetail } from "@/components/TitledDetail";
import { salespersonMessages as messages } from "../messages";

interface SalespersonDetailProps {
	salesperson: { name: { full?: string | null } } | null | undefined;
}

/** The salesperson on the card of a quote, job or invoice. */
export function SalespersonDetail({ salesperson }: SalespersonDetailProps) {
	const { formatMessage } = useIntl();
	return (
		<TitledDetail
			title={formatMessage(messages.salespersonLabel)}
			displayText={salesperson?.name.full || formatMessage(messages.noSalespersonText)}
		/>
	);
}
