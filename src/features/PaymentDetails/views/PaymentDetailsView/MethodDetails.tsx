import { useIntl } from "react-intl";
import { PaymentIcon } from "@/features/Payment";
import { Card, Content } from "@/tessaline";
import { formattedAddress } from "../../utils";
import { messages } from "./messages";
import { PaymentDetailsItem } from "./PaymentDetailsItem";
import type { PaymentRecord } from "./usePaymentRecordQuery";

interface MethodDetailsProps {
	paymentRecordData: PaymentRecord;
}

const maskNumber = (lastDigits: string | null | undefined) => lastDigits && `•••• ${lastDigits}`;

/** The card that paid. */
export function PaymentDetailsCardDetails({ paymentRecordData: card }: MethodDetailsProps) {
	const { formatMessage } = useIntl();
	const rows = [
		{ title: messages.nameOnCardSubtitle, text: card.nameOnCard },
		{ title: messages.cardNumberSubtitle, text: maskNumber(card.lastDigits) },
		{ title: messages.expirySubtitle, text: card.expiry },
		{ title: messages.billingAddressSubtitle, text: formattedAddress(card.billingAddress) },
		{ title: messages.transactionIDSubtitle, text: card.transactionId },
	];
	return (
		<Card header={{ title: formatMessage(messages.creditCardDetailsTitle) }}>
			<Content childSpacing="small">
				{card.brand ? <PaymentIcon brand={card.brand} /> : null}
				{rows.map(({ title, text }) => (
					<PaymentDetailsItem key={title.id} title={formatMessage(title)} text={text} />
				))}
			</Content>
		</Card>
	);
}

/** The bank account that paid. */
export function PaymentDetailsACHDetails({ paymentRecordData: account }: MethodDetailsProps) {
	const { formatMessage } = useIntl();
	const rows = [
		{ title: messages.bankNameSubtitle, text: account.bankName },
		{ title: messages.bankNumberSubtitle, text: maskNumber(account.lastDigits) },
		{ title: messages.transactionIDSubtitle, text: account.transactionId },
	];
	return (
		<Card header={{ title: formatMessage(messages.ACHDetailsTitle) }}>
			<Content childSpacing="small">
				{rows.map(({ title, text }) => (
					<PaymentDetailsItem key={title.id} title={formatMessage(title)} text={text} />
				))}
			</Content>
		</Card>
	);
}
