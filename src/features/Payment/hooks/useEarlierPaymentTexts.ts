import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { sumAmounts } from "@/utils/workObjectAmounts";
import { messages } from "../charging/messages";
import type { Charge, ChargeOutcome, EarlierPayment } from "../charging/types";
import { determineMessage, isOfflinePayment, SelectablePaymentMethods as Methods } from "../utils";

type PaymentSummary = Pick<Charge, "amount" | "tipAmount" | "method">;
type UnclearOutcome = Extract<ChargeOutcome, { type: "unclear" }>;

/** Texts about a payment that was sent before the one that is requested now. */
export function useEarlierPaymentTexts() {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();

	const formatMethod = (method: Methods): string => {
		if (isOfflinePayment(method)) return determineMessage(formatMessage, method);
		const isDebit = method === Methods.BPAY_ACH_TRANSFER;
		return formatMessage(isDebit ? messages.bankAccount : messages.card);
	};
	const formatPayment = ({ amount, tipAmount, method }: PaymentSummary): string =>
		`${formatCurrency(sumAmounts([amount, tipAmount]))} (${formatMethod(method)})`;

	const formatAmountDue = (amountDue: number): string =>
		amountDue > 0
			? formatMessage(messages.earlierDue, { due: formatCurrency(amountDue) })
			: formatMessage(messages.earlierPaid);

	return {
		/** The earlier payment turned out to be made. */
		describeEarlierPayment(payment: EarlierPayment): { heading: string; text: string } {
			const { amountDue } = payment;
			const lines = [formatMessage(messages.earlierText, { payment: formatPayment(payment) })];
			if (amountDue !== undefined) lines.push(formatAmountDue(amountDue));
			return { heading: formatMessage(messages.earlierHeading), text: lines.join("\n") };
		},
		/** It isn't known yet whether the earlier or the requested payment was made. */
		explainUnclearOutcome({ earlierCharge }: UnclearOutcome): string {
			if (!earlierCharge) return formatMessage(messages.unconfirmed);
			const payment = formatPayment(earlierCharge);
			return formatMessage(messages.earlierUnconfirmed, { payment });
		},
	};
}
