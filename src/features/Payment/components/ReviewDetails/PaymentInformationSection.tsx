/*
 * Lists the client, the amount and the invoice or quote being paid as rows of a title and a text.
 * The rows are built as data first and then rendered by one shared layout, so a new row only needs
 * another entry in the array.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Divider, ScreenReaderGroup, Text } from "@/tessaline";
import type { CollectPaymentData } from "../../types";
import { PayableWorkObjectTypes } from "../../utils";
import { messages } from "./messages";

interface PaymentInformationSectionProps {
	collectPaymentData: CollectPaymentData;
	/**
	 * Shown as it is, so the caller has to format the amount.
	 */
	formattedPaymentAmount: string;
}

/** The client, the amount and what it is for. */
export function PaymentInformationSection({
	collectPaymentData,
	formattedPaymentAmount,
}: PaymentInformationSectionProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { clientName, workObjectNumber, workObjectSubject, workObjectType } = collectPaymentData;
	// A type other than INVOICE is named as a quote.
	const isInvoice = workObjectType === PayableWorkObjectTypes.INVOICE;
	const workObjectName = formatMessage(isInvoice ? messages.invoice : messages.quote, {
		number: workObjectNumber,
	});
	// With the number 12 and the subject "Roof repair", the last row reads "Invoice 12 - Roof
	// repair"; a missing or empty subject leaves just "Invoice 12". The message ids serve as keys,
	// so each row needs a title of its own.
	const rows = [
		{ title: messages.clientTitle, text: clientName },
		{ title: messages.paymentAmountTitle, text: formattedPaymentAmount },
		{
			title: messages.paymentAppliesToTitle,
			text: workObjectSubject ? `${workObjectName} - ${workObjectSubject}` : workObjectName,
		},
	];
	return (
		<View>
			{rows.map(({ title, text }) => (
				<View key={title.id}>
					<ScreenReaderGroup>
						<View style={styles.row} accessible>
							<Text level="textSupporting" variation="subdued">
								{formatMessage(title)}
							</Text>
							<Text>{text}</Text>
						</View>
					</ScreenReaderGroup>
					<Divider />
				</View>
			))}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { gap: tokens["space-smaller"], paddingVertical: tokens["space-slim"] },
}));
