import { useState } from "react";
import { type IntlShape, useIntl } from "react-intl";
import { View } from "react-native";
import { getDiscount, getReferralCredit, type Invoice } from "@/features/Invoice";
import type { Quote } from "@/features/Quote";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Disclosure, Divider, Heading } from "@/tessaline";
import { sumAmounts, toPercentage } from "@/utils/workObjectAmounts";
import type { TipRate } from "../../utils/tips";
import { messages } from "./messages";
import { SummaryRow } from "./SummaryRow";

type FormatMessage = IntlShape["formatMessage"];

interface TipProps {
	tipAmount?: number;
	selectedTipRate?: TipRate;
}

const getTipLabel = (rate: TipRate | undefined, formatMessage: FormatMessage) =>
	rate && rate !== "Custom"
		? formatMessage(messages.tipWithPercentage, { percentage: rate })
		: formatMessage(messages.tip);

interface TodayPaymentSectionProps extends TipProps {
	/** Without the tip. */
	paymentAmount: number;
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
		<View style={[styles.band, styles.rows]}>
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

interface WorkObject {
	/** Either the invoice or the quote is set. */
	invoiceData?: Invoice;
	quoteData?: Quote;
}

/** The rows between the subtotal and the total, with the service's amounts. */
function useAmountRows({ invoiceData, quoteData }: WorkObject) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const { amounts, discount, taxDetails } = invoiceData ?? quoteData ?? {};
	const hasTotals = invoiceData !== undefined || quoteData?.clientViewOptions?.showTotals === true;
	const rows: [label: string, value: string | undefined][] = [];
	const addRow = (label: string, amount: number | null | undefined, sign = "") => {
		if (amount) rows.push([label, `${sign}${formatCurrency(amount)}`]);
	};
	addRow(formatMessage(messages.subtotal), amounts?.subtotal);
	const isShare = discount?.type === CostModifierTypeEnum.PERCENT && discount.rate > 0;
	addRow(
		isShare
			? formatMessage(messages.discount, { percentage: toPercentage(discount.rate / 100) })
			: formatMessage(messages.discountNoPercentage),
		invoiceData ? getDiscount(invoiceData)?.discountAmount : quoteData?.amounts?.discountAmount,
		"-",
	);
	addRow(
		formatMessage(messages.referralCredit),
		invoiceData && getReferralCredit(invoiceData),
		"-",
	);
	const taxRate = taxDetails?.totalTaxRate?.tax;
	addRow(
		taxRate
			? formatMessage(messages.tax, { percentage: String(taxRate) })
			: formatMessage(messages.taxNoPercentage),
		hasTotals ? taxDetails?.totalTaxAmount : undefined,
	);
	return { rows, total: amounts?.total, hasTotals };
}

interface PaymentSummarySectionProps extends WorkObject, TipProps {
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
	const isFull = !isPartialPayment && !isQuote;
	const [isOpen, setIsOpen] = useState(isFull);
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
						{rows.map(([label, value]) => (
							<SummaryRow key={label} label={label} value={value} />
						))}
						{isFull && tipAmount ? (
							<SummaryRow
								label={getTipLabel(selectedTipRate, formatMessage)}
								value={formatCurrency(tipAmount)}
							/>
						) : null}
						{isFull || total == null ? null : (
							<SummaryRow
								label={formatMessage(isQuote ? messages.quoteTotal : messages.invoiceTotal)}
								value={formatCurrency(total)}
							/>
						)}
					</View>
				}
			/>
			{isFull && hasTotals && total != null ? (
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
