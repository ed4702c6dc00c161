import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Disclosure, Divider, Heading } from "@/tessaline";
import { sumAmounts } from "@/utils/workObjectAmounts";
import type { TipRate } from "../../utils/tips";
import { getTipLabel } from "./getTipLabel";
import { messages } from "./messages";
import { SummaryRow } from "./SummaryRow";
import { useAmountRows, type WorkObject } from "./useAmountRows";

interface PaymentSummarySectionProps extends WorkObject {
	tipAmount?: number;
	selectedTipRate?: TipRate;
	isPartialPayment: boolean;
}

/** How the total of the invoice or quote is made up. */
export function PaymentSummarySection({
	isPartialPayment,
	tipAmount,
	selectedTipRate,
	...workObject
}: PaymentSummarySectionProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const { rows, total, hasTotals } = useAmountRows(workObject);
	const isQuote = workObject.quoteData !== undefined;
	const isFullPayment = !isPartialPayment && !isQuote;
	const [isOpen, setIsOpen] = useState(isFullPayment);
	if (!rows.length && total == null) return null;
	return (
		<View style={styles.band}>
			<Disclosure
				open={isOpen}
				onToggle={() => setIsOpen(!isOpen)}
				header={
					<Heading level="subHeading">
						{formatMessage(isQuote ? messages.quoteSummary : messages.invoiceSummary)}
					</Heading>
				}
				content={
					<View style={styles.rows}>
						{rows.map(({ label, value }) => (
							<SummaryRow key={label} label={label} value={value} />
						))}
						{isFullPayment && tipAmount ? (
							<SummaryRow
								label={getTipLabel(selectedTipRate, formatMessage)}
								value={formatCurrency(tipAmount)}
							/>
						) : null}
						{isFullPayment || total == null ? null : (
							<SummaryRow
								label={formatMessage(isQuote ? messages.quoteTotal : messages.invoiceTotal)}
								value={formatCurrency(total)}
							/>
						)}
					</View>
				}
			/>
			{isFullPayment && hasTotals && total != null ? (
				<View style={[styles.rows, styles.total]}>
					<Divider />
					<SummaryRow
						isTotal
						label={formatMessage(messages.total)}
						value={formatCurrency(sumAmounts([total, tipAmount]))}
					/>
				</View>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	band: { padding: tokens["space-base"], backgroundColor: tokens["color-surface"] },
	rows: { gap: tokens["space-small"] },
	total: { paddingTop: tokens["space-slim"] },
}));
