import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	buildThemedStyles,
	InlineLabel,
	ScreenReaderGroup,
	Text,
	Typography,
	useAnnounceChange,
} from "@/tessaline";
import { PaymentMethodIcon } from "../../components/PaymentMethodIcon";
import type { PaymentMethodOption } from "../../types";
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
	const tip =
		formattedTipAmount && !isQuote
			? formatMessage(messages.tipIncluded, { tipAmount: formattedTipAmount })
			: undefined;
	useAnnounceChange([formattedPaymentAmount, tip].filter(Boolean).join(". "));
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
					{tip ?? " "}
				</Text>
			)}
		</View>
	);
}

/** The saved card or account that is charged. */
export function VaultedPaymentActionItem({ method }: { method: PaymentMethodOption }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<ScreenReaderGroup>
			<View style={styles.method} accessible>
				<PaymentMethodIcon bankName={method.bankName} brand={method.brand} />
				<Typography color="text" fontWeight="semiBold">
					{method.getLabel()}
				</Typography>
				{method.defaultMethod ? (
					<InlineLabel size="smaller" transform="none" color="greyBlue">
						{formatMessage(messages.defaultPaymentMethodLabel)}
					</InlineLabel>
				) : null}
			</View>
		</ScreenReaderGroup>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	method: { flexDirection: "row", alignItems: "center", gap: tokens["space-slim"] },
}));
