import { useIntl } from "react-intl";
import { View } from "react-native";
import { Text, Typography, useAnnounceChange } from "@/tessaline";
import { messages } from "./messages";

interface PaymentAmountSectionProps {
	formattedPaymentAmount: string;
	isQuote: boolean;
	formattedTipAmount?: string;
}

/** The amount that is paid today, with the tip. */
export function PaymentAmountSection({
	formattedPaymentAmount,
	isQuote,
	formattedTipAmount,
}: PaymentAmountSectionProps) {
	const { formatMessage } = useIntl();
	const hasTip = formattedTipAmount !== undefined && !isQuote;
	const tipText = hasTip
		? formatMessage(messages.tipIncluded, { tipAmount: formattedTipAmount })
		: undefined;
	useAnnounceChange([formattedPaymentAmount, tipText].filter(Boolean).join(". "));
	return (
		<View>
			<Typography
				color="heading"
				fontWeight="extraBold"
				size="extravagant"
				lineHeight="extravagant"
				adjustsFontSizeToFit
				maxLines="single"
				accessibilityRole="header"
			>
				{formattedPaymentAmount}
			</Typography>
			{isQuote ? (
				<Text level="textSupporting" variation="subdued">
					{formatMessage(messages.amountRequiredDeposit)}
				</Text>
			) : null}
			{/* Rendered even without a tip, so that choosing one doesn't move the buttons. */}
			{isQuote ? null : (
				<Text level="textSupporting" variation="subdued">
					{tipText ?? " "}
				</Text>
			)}
		</View>
	);
}
