import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { sumAmounts } from "@/utils/workObjectAmounts";
import { messages } from "../charging/messages";
import type { Charge, EarlierPayment, Outcome } from "../charging/types";
import { determineMessage, isOfflinePayment, SelectablePaymentMethods as Methods } from "../utils";

/** Texts about a payment that was sent before the wanted one. */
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
		return `${formatCurrency(sumAmounts([amount, tipAmount]))} (${kind})`;
	};
	return {
		/** The earlier payment turned out to be made. */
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
		/** It isn't known yet whether the earlier or the wanted payment was made. */
		explainUnclear: ({ earlier }: Extract<Outcome, { type: "unclear" }>): string =>
			earlier
				? formatMessage(messages.earlierUnconfirmed, { payment: nameOf(earlier) })
				: formatMessage(messages.unconfirmed),
	};
}
