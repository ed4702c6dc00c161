import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { sumOf } from "@/utils/workObjectAmounts";
import { messages } from "../charging/messages";
import type { Charge, EarlierPayment, Outcome } from "../charging/types";
import { determineMessage, isOfflinePayment, SelectablePaymentMethods as Methods } from "../utils";

/** What is said of a payment that was sent before the one that is wanted now. */
export function useEarlierTexts() {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();

	const nameOf = ({
		amount,
		tipAmount,
		method,
	}: Pick<Charge, "amount" | "tipAmount" | "method">) => {
		const kind = isOfflinePayment(method)
			? determineMessage(formatMessage, method)
			: formatMessage(method === Methods.BPAY_ACH_TRANSFER ? messages.bankAccount : messages.card);
		return `${formatCurrency(sumOf([amount, tipAmount]))} (${kind})`;
	};
	return {
		/** It was made after all. */
		describe(payment: EarlierPayment): { heading: string; text: string } {
			const { due } = payment;
			const balance =
				due === undefined
					? []
					: due > 0
						? [formatMessage(messages.earlierDue, { due: formatCurrency(due) })]
						: [formatMessage(messages.earlierPaid)];
			const told = formatMessage(messages.earlierText, { payment: nameOf(payment) });
			return {
				heading: formatMessage(messages.earlierHeading),
				text: [told, ...balance].join("\n"),
			};
		},
		/** Nobody knows yet, of it or of the one that was wanted. */
		explainUnclear: ({ earlier }: Extract<Outcome, { type: "unclear" }>): string =>
			earlier
				? formatMessage(messages.earlierUnconfirmed, { payment: nameOf(earlier) })
				: formatMessage(messages.unconfirmed),
	};
}
