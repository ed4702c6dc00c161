import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { ledElsewhere } from "@/hooks/useSaveOnce";
import { commonMessages } from "@/intl";
import { alerts } from "@/platform/alerts";
import { askWhether } from "@/utils/confirmationAlert";
import { messages } from "./messages";
import { isOtherTotal, readTotals } from "./readTotals";

type Total = number | null | undefined;

/** For whatever approves or bills a quote: given its total by now, both say it if the person has read another one. */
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
		 * Before it is done: rejects with `ledElsewhere` if he'd rather not go on with the new one. It answers whether
		 * he was asked, since the quote may have changed again while he thought about it.
		 */
		async askAboutTotal(quoteId: string, total: Total): Promise<boolean> {
			if (!isOtherTotal(readTotals.of(quoteId), total)) return false;
			const cancel = formatMessage(commonMessages.cancel);
			if (!(await askWhether({ ...describe(quoteId, total), cancel }))) throw ledElsewhere;
			readTotals.note(quoteId, total);
			return true;
		},
		/** After it: somebody may have changed the quote in that moment. */
		tellOfTotal(quoteId: string, total: Total): void {
			if (!isOtherTotal(readTotals.of(quoteId), total)) return;
			const { title, description } = describe(quoteId, total);
			alerts.alert(title, description);
			readTotals.note(quoteId, total);
		},
	};
}
