import { useIntl } from "react-intl";
import { PaymentIcon } from "@/features/Payment";
import { Card, Content } from "@/tessaline";
import { formattedAddress } from "../../utils";
import { messages } from "./messages";
import { PaymentDetailsItem } from "./PaymentDetailsItem";
import type { PaymentRecord } from "./usePaymentRecordQuery";

type Props = { paymentRecordData: PaymentRecord };

const masked = (lastDigits: string | null | undefined) => lastDigits && `•••• ${lastDigits}`;

/** The card that paid. */
export function PaymentDetailsCardDetails({ paymentRecordData: card }: Props) {
	const { formatMessage } = useIntl();
	const rows = [
		[messages.nameOnCardSubtitle, card.nameOnCard],
		[messages.cardNumberSubtitle, masked(card.lastDigits)],
		[messages.expirySubtitle, card.expiry],
		[messages.billingAddressSubtitle, formattedAddress(card.billingAddress)],
		[messages.transactionIDSubtitle, card.transactionId],
	] as const;
	return (
		<Card header={{ title: formatMessage(messages.creditCardDetailsTitle) }}>
			<Content childSpacing="small">
				{card.brand ? <PaymentIcon brand={card.brand} /> : null}
				{rows.map(([title, text]) => (
					<PaymentDetailsItem key={title.id} title={formatMessage(title)} text={text} />
				))}
			</Content>
		</Card>
	);
}

/** The bank account that paid. */
export function PaymentDetailsACHDetails({ paymentRecordData: account }: Props) {
	const { formatMessage } = useIntl();
	const rows = [
		[messages.bankNameSubtitle, account.bankName],
		[messages.bankNumberSubtitle, masked(account.lastDigits)],
		[messages.transactionIDSubtitle, account.transactionId],
	] as const;
	return (
		<Card header={{ title: formatMessage(messages.ACHDetailsTitle) }}>
			<Content childSpacing="small">
				{rows.map(([title, text]) => (
					<PaymentDetailsItem key={title.id} title={formatMessage(title)} text={text} />
				))}
			</Content>
		</Card>
	);
}
