import type { ReactNode } from "react";
import { type MessageDescriptor, useIntl } from "react-intl";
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
	const rows = [
		{ title: messages.nameOnCardSubtitle, text: card.nameOnCard },
		{ title: messages.cardNumberSubtitle, text: maskNumber(card.lastDigits) },
		{ title: messages.expirySubtitle, text: card.expiry },
		{ title: messages.billingAddressSubtitle, text: formattedAddress(card.billingAddress) },
		{ title: messages.transactionIDSubtitle, text: card.transactionId },
	];
	return (
		<DetailsCard title={messages.creditCardDetailsTitle} rows={rows}>
			{card.brand ? <PaymentIcon brand={card.brand} /> : null}
		</DetailsCard>
	);
}

/** The bank account that paid. */
export function PaymentDetailsACHDetails({ paymentRecordData: account }: MethodDetailsProps) {
	const rows = [
		{ title: messages.bankNameSubtitle, text: account.bankName },
		{ title: messages.bankNumberSubtitle, text: maskNumber(account.lastDigits) },
		{ title: messages.transactionIDSubtitle, text: account.transactionId },
	];
	return <DetailsCard title={messages.ACHDetailsTitle} rows={rows} />;
}

interface DetailsCardProps {
	title: MessageDescriptor;
	rows: { title: MessageDescriptor; text: string | null | undefined }[];
	/** Shown above the rows. */
	children?: ReactNode;
}

function DetailsCard({ title: cardTitle, rows, children }: DetailsCardProps) {
	const { formatMessage } = useIntl();
	return (
		<Card header={{ title: formatMessage(cardTitle) }}>
			<Content childSpacing="small">
				{children}
				{rows.map(({ title, text }) => (
					<PaymentDetailsItem key={title.id} title={formatMessage(title)} text={text} />
				))}
			</Content>
		</Card>
	);
}
