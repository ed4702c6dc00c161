import { useIntl } from "react-intl";
import { getCheckPaymentMethodName, SelectablePaymentMethods } from "@/features/Payment";
import { useCurrencyFormat, useFormattedDateText } from "@/hooks/useAccountFormats";
import { countryCodes } from "@/intl/countryCodes";
import { useAccountContext } from "@/providers/Account";
import { Card, Content } from "@/tessaline";
import { formatAppliedTo, getPaidThrough, getPaymentType } from "../../utils";
import { AppliedTo } from "./AppliedTo";
import { messages } from "./messages";
import { PaymentDetailsItem } from "./PaymentDetailsItem";
import type { PaymentRecord } from "./usePaymentRecordQuery";

/** How it was paid, for what, and under which number. */
export function PaymentDetailsTransaction({
	paymentRecordData: record,
}: {
	paymentRecordData: PaymentRecord;
}) {
	const { formatMessage, locale } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const formatDate = useFormattedDateText();
	const { country } = useAccountContext().account;
	const writesCheque =
		getCheckPaymentMethodName(countryCodes().get(country)) ===
		SelectablePaymentMethods.OFFLINE_CHEQUE;
	const dateOf = (date: string | null) => date && formatDate(date, "accountFormat", locale);
	const item = (title: keyof typeof messages, text: string | null | undefined) =>
		text ? <PaymentDetailsItem title={formatMessage(messages[title])} text={text} /> : null;
	return (
		<Card header={{ title: formatMessage(messages.transactionTitle) }}>
			<Content childSpacing="small">
				{item("paymentTypeTitle", formatMessage(getPaymentType(record.paymentType, writesCheque)))}
				{item("amountTitle", formatCurrency(record.amount))}
				{(record.allocations?.nodes.length ?? 0) > 1 ? (
					<AppliedTo allocations={record.allocations} />
				) : (
					<PaymentDetailsItem
						title={formatMessage(messages.appliedToTitle)}
						text={formatAppliedTo(record.invoice?.invoiceNumber, record.quote?.quoteNumber)}
					/>
				)}
				{item("transactionDateTitle", dateOf(record.entryDate))}
				{item(
					"paidThroughTitle",
					formatMessage(
						getPaidThrough(record.paymentOrigin, record.terminalReaderType, record.devicePlatform),
					),
				)}
				{item(writesCheque ? "chequeNumberTitle" : "checkNumberTitle", record.checkNumber)}
				{item("transactionNumberTitle", record.ccTransactionNumber)}
				{item("referenceNumberTitle", record.confirmationNumber)}
				{item("detailTitle", record.details)}
				{item("receiptSentTitle", dateOf(record.sentAt))}
			</Content>
		</Card>
	);
}
