import { useIntl } from "react-intl";
import { cancelledByUser } from "@/graphql/submit";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { commonMessages } from "@/intl";
import { alerts } from "@/platform/alerts";
import { askWhether } from "@/utils/confirmationAlert";
import { messages } from "./messages";
import { isOtherTotal, readTotals } from "./readTotals";

type Total = number | null | undefined;

/**
 * For code that approves or bills a quote. Both functions take the current total and tell the user if it differs from
 * the one last read.
 */
export function useReadTotal() {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const describe = (quoteId: string, total: number) => {
		const values = {
			before: formatCurrency(readTotals.of(quoteId)),
			now: formatCurrency(total),
		};
		return {
			title: formatMessage(messages.title),
			description: formatMessage(messages.description, values),
			confirm: formatMessage(messages.goOn, values),
		};
	};
	return {
		/**
		 * Call this before the action. Rejects if the user doesn't accept the new total. Returns whether there was a
		 * question, since the quote may have changed again meanwhile.
		 */
		async askAboutTotal(quoteId: string, total: Total): Promise<boolean> {
			if (!isOtherTotal(readTotals.of(quoteId), total)) return false;
			const cancel = formatMessage(commonMessages.cancel);
			if (!(await askWhether({ ...describe(quoteId, total), cancel }))) throw cancelledByUser;
			readTotals.note(quoteId, total);
			return true;
		},
		/** Call this after the action: the quote may have changed in that moment. */
		tellOfTotal(quoteId: string, total: Total): void {
			if (!isOtherTotal(readTotals.of(quoteId), total)) return;
			const { title, description } = describe(quoteId, total);
			alerts.alert(title, description);
			readTotals.note(quoteId, total);
		},
	};
}
