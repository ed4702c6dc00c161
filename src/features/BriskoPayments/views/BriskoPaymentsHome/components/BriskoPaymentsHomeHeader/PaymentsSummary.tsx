import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { buildThemedStyles, ScreenReaderGroup, Text, Typography } from "@/tessaline";
import { hasAmount } from "../../../../hooks/useBriskoPaymentsPayoutsAndStatusQuery";
import { messages } from "./messages";

type Amount = string | null | undefined;

interface Props {
	futurePayoutAmount: Amount;
	onItsWayAmount: Amount;
}

/** The money that is still to be paid out. */
export function PaymentsSummary({ futurePayoutAmount, onItsWayAmount }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const formatAmount = useCurrencyFormat();
	const renderColumn = (heading: string, amount: Amount) => (
		<ScreenReaderGroup>
			<View accessible style={styles.column}>
				<Text level="textSupporting" variation="subdued">
					{heading}
				</Text>
				<Typography
					size="large"
					fontWeight="bold"
					color="heading"
					UNSAFE_style={{ textStyle: { fontVariant: ["tabular-nums"] } }}
				>
					{hasAmount(amount) ? formatAmount(Number(amount)) : "--"}
				</Typography>
			</View>
		</ScreenReaderGroup>
	);
	return (
		<View style={styles.row}>
			{renderColumn(formatMessage(messages.paymentsFuturePayoutsHeader), futurePayoutAmount)}
			<View style={styles.line} />
			{renderColumn(formatMessage(messages.paymentsOnItsWayHeader), onItsWayAmount)}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", minHeight: 64, gap: tokens["space-base"] },
	column: { flex: 1, justifyContent: "center", gap: tokens["space-smallest"] },
	line: { width: 1, backgroundColor: tokens["color-border"] },
}));
