import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { Banner, buildThemedStyles, Card, StatusLabel, Text, Typography } from "@/tessaline";
import { roundParts, sumAmounts, toPercentage } from "@/utils/workObjectAmounts";
import { messages } from "./messages";

interface ScheduledQuoteInvoice {
	/** The instalment's share of the quote's total, from 0 to 1. */
	ratio?: number | null;
	description?: string | null;
	isDeposit: boolean;
	amount?: number | null;
}

interface ProgressInvoicingScheduleCardProps {
	quote: {
		progressInvoicingSchedule?: {
			/** "amount" or "percent" */
			mode: string;
			scheduledInvoices: { nodes: readonly ScheduledQuoteInvoice[] };
		} | null;
		amounts?: { total?: number | null; depositAmount?: number } | null;
	};
}

/** The parts in which a quote will be invoiced. */
export function ProgressInvoicingScheduleCard({ quote }: ProgressInvoicingScheduleCardProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const { progressInvoicingSchedule: schedule, amounts } = quote;
	if (!schedule) return null;
	const rows = schedule.scheduledInvoices.nodes;
	const roundedAmounts = roundParts(rows.map(({ amount }) => amount ?? 0));
	const hasDeposit = amounts?.depositAmount !== 0;

	function findWarning(): string | undefined {
		// Percentages follow the quote by themselves.
		if (schedule?.mode !== "amount") return undefined;
		const scheduledTotal = sumAmounts(rows.map(({ amount }) => amount));
		if (scheduledTotal !== amounts?.total) {
			// Not translated, as the label "Required Deposit" below.
			return "The quote total has changed. Update the payment schedule to match on desktop.";
		}
		const { depositAmount } = amounts ?? {};
		if (!depositAmount) return undefined;
		const isDepositOutdated = rows.some(
			({ isDeposit, amount }) => isDeposit && amount !== depositAmount,
		);
		return isDepositOutdated ? formatMessage(messages.depositHasChanged) : undefined;
	}
	const warning = findWarning();
	return (
		<Card
			testID="paymentScheduleCard"
			accessibilityLabel={formatMessage(messages.paymentScheduleCardA11yLabel)}
		>
			<View style={styles.content}>
				<Typography fontWeight="bold" color="greyBlueDark" accessibilityRole="header">
					{formatMessage(messages.cardTitle)}
				</Typography>
				{warning ? <Banner type="warning">{warning}</Banner> : null}
				{rows.map(({ ratio, description, isDeposit }, index) => (
					<View key={index} style={styles.row}>
						{schedule.mode === "percent" ? (
							<Text emphasis="strong">{`${toPercentage(ratio)}${formatMessage(messages.percentageSymbol)}`}</Text>
						) : null}
						<View style={styles.description}>
							<Text>{description}</Text>
							{isDeposit && hasDeposit ? (
								<StatusLabel text="Required Deposit" status="informative" alignment="start" />
							) : null}
						</View>
						<Text align="end">{formatCurrency(roundedAmounts[index])}</Text>
					</View>
				))}
			</View>
		</Card>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { padding: tokens["space-base"], gap: tokens["space-slim"] },
	row: { flexDirection: "row", gap: tokens["space-slim"] },
	description: { flex: 1, gap: tokens["space-smaller"] },
}));
