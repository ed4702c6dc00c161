import { useIntl } from "react-intl";
import { useFormattedDateText } from "@/hooks/useAccountFormats";
import { messages } from "./messages";

/** When an invoice is due, as text. */
export function useMapPaymentSchedule() {
	const { formatMessage, locale } = useIntl();
	const formatDate = useFormattedDateText();
	return (invoiceNet?: number | null, dueDate?: string | null): string => {
		if (invoiceNet === 0) return formatMessage(messages.uponReceiptDueDateLabel);
		if (invoiceNet) {
			return formatMessage(messages.invoiceNet, { invoiceNet: String(invoiceNet) });
		}
		if (dueDate) return formatDate(dueDate, "accountFormat", locale);
		return formatMessage(messages.customDueDateLabel);
	};
}
