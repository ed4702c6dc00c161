import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Divider, Heading } from "@/tessaline";
import { sumAmounts } from "@/utils/workObjectAmounts";
import type { TipRate } from "../../utils/tips";
import { getTipLabel } from "./getTipLabel";
import { messages } from "./messages";
import { SummaryRow } from "./SummaryRow";

interface TodayPaymentSectionProps {
	/** Without the tip. */
	paymentAmount: number;
	tipAmount?: number;
	selectedTipRate?: TipRate;
	isQuote: boolean;
}

/** The part of a larger total that is paid now. */
export function TodayPaymentSection({
	paymentAmount,
	tipAmount,
	selectedTipRate,
	isQuote,
}: TodayPaymentSectionProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	return (
		<View style={styles.band}>
			<Heading level="subHeading">{formatMessage(messages.todaysPayment)}</Heading>
			<SummaryRow
				label={formatMessage(isQuote ? messages.requiredDeposit : messages.partialAmount)}
				value={formatCurrency(paymentAmount)}
			/>
			{tipAmount ? (
				<SummaryRow
					label={getTipLabel(selectedTipRate, formatMessage)}
					value={formatCurrency(tipAmount)}
				/>
			) : null}
			<Divider />
			<SummaryRow
				isTotal
				label={formatMessage(messages.todayTotal)}
				value={formatCurrency(sumAmounts([paymentAmount, tipAmount]))}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	band: {
		gap: tokens["space-small"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
}));
