import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { sumAmounts } from "@/utils/workObjectAmounts";
import { messages } from "../charging/messages";
import type { Charge, ChargeOutcome, EarlierPayment } from "../charging/types";
import { determineMessage, isOfflinePayment, SelectablePaymentMethods as Methods } from "../utils";

/** Texts about a payment that was sent before the wanted one. */
export function useEarlierPaymentTexts() {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();

	const formatPayment = ({
		amount,
		tipAmount,
		method,
	}: Pick<Charge, "amount" | "tipAmount" | "method">) => {
		const methodName = isOfflinePayment(method)
			? determineMessage(formatMessage, method)
			: formatMessage(method === Methods.BPAY_ACH_TRANSFER ? messages.bankAccount : messages.card);
		return `${formatCurrency(sumAmounts([amount, tipAmount]))} (${methodName})`;
	};
	return {
		/** The earlier payment turned out to be made. */
		describeEarlierPayment(payment: EarlierPayment): { heading: string; text: string } {
			const { due } = payment;
			const balance =
				due === undefined
					? []
					: due > 0
						? [formatMessage(messages.earlierDue, { due: formatCurrency(due) })]
						: [formatMessage(messages.earlierPaid)];
			const paymentText = formatMessage(messages.earlierText, { payment: formatPayment(payment) });
			return {
				heading: formatMessage(messages.earlierHeading),
				text: [paymentText, ...balance].join("\n"),
			};
		},
		/** It isn't known yet whether the earlier or the wanted payment was made. */
		explainUnclearOutcome: ({
			earlierCharge,
		}: Extract<ChargeOutcome, { type: "unclear" }>): string =>
			earlierCharge
				? formatMessage(messages.earlierUnconfirmed, { payment: formatPayment(earlierCharge) })
				: formatMessage(messages.unconfirmed),
	};
}
