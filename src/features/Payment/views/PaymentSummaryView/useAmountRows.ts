import { useIntl } from "react-intl";
import { getDiscount, getReferralCredit, type Invoice } from "@/features/Invoice";
import type { Quote } from "@/features/Quote";
import { CostModifierTypeEnum } from "@/graphql/enums";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { toPercentage } from "@/utils/workObjectAmounts";
import { messages } from "./messages";

export interface WorkObject {
	/** Either the invoice or the quote is set. */
	invoiceData?: Invoice;
	quoteData?: Quote;
}

interface AmountRow {
	label: string;
	value: string;
}

/** The rows between the subtotal and the total, with the service's amounts. Those without an amount are left out. */
export function useAmountRows({ invoiceData, quoteData }: WorkObject) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const { amounts, discount, taxDetails } = invoiceData ?? quoteData ?? {};
	const hasTotals = invoiceData !== undefined || quoteData?.clientViewOptions?.showTotals === true;

	const getDiscountLabel = () => {
		const isPercentage = discount?.type === CostModifierTypeEnum.PERCENT && discount.rate > 0;
		if (!isPercentage) return formatMessage(messages.discountNoPercentage);
		return formatMessage(messages.discount, { percentage: toPercentage(discount.rate / 100) });
	};
	const getTaxLabel = () => {
		const taxRate = taxDetails?.totalTaxRate?.tax;
		if (!taxRate) return formatMessage(messages.taxNoPercentage);
		return formatMessage(messages.tax, { percentage: String(taxRate) });
	};

	const rows: AmountRow[] = [];
	const addAmount = (label: string, amount: number | null | undefined) => {
		if (amount) rows.push({ label, value: `${formatCurrency(amount)}` });
	};
	const addDeduction = (label: string, amount: number | null | undefined) => {
		if (amount) rows.push({ label, value: `-${formatCurrency(amount)}` });
	};
	addAmount(formatMessage(messages.subtotal), amounts?.subtotal);
	const discountAmount = invoiceData
		? getDiscount(invoiceData)?.discountAmount
		: quoteData?.amounts?.discountAmount;
	addDeduction(getDiscountLabel(), discountAmount);
	if (invoiceData)
		addDeduction(formatMessage(messages.referralCredit), getReferralCredit(invoiceData));
	if (hasTotals) addAmount(getTaxLabel(), taxDetails?.totalTaxAmount);
	return { rows, total: amounts?.total, hasTotals };
}
