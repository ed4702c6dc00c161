import { useIntl } from "react-intl";
import { cancelledByUser } from "@/graphql/submit";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { commonMessages } from "@/intl";
import { alerts } from "@/platform/alerts";
import { askForConfirmation } from "@/utils/confirmationAlert";
import { hasTotalChanged, lastSeenTotals } from "./lastSeenTotals";
import { messages } from "./messages";

type Total = number | null | undefined;

/**
 * For code that approves or bills a quote. Both functions take the current total and tell the user if it differs from
 * the one last seen.
 */
export function useQuoteTotalCheck() {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const describeChange = (quoteId: string, total: number) => {
		const values = {
			before: formatCurrency(lastSeenTotals.get(quoteId)),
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
		async confirmTotal(quoteId: string, total: Total): Promise<boolean> {
			if (!hasTotalChanged(lastSeenTotals.get(quoteId), total)) return false;
			const isAccepted = await askForConfirmation({
				...describeChange(quoteId, total),
				cancel: formatMessage(commonMessages.cancel),
			});
			if (!isAccepted) throw cancelledByUser;
			lastSeenTotals.set(quoteId, total);
			return true;
		},
		/** Call this after the action: the quote may have changed in that moment. */
		alertIfTotalChanged(quoteId: string, total: Total): void {
			if (!hasTotalChanged(lastSeenTotals.get(quoteId), total)) return;
			const { title, description } = describeChange(quoteId, total);
			alerts.alert(title, description);
			lastSeenTotals.set(quoteId, total);
		},
	};
}
