import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { alerts } from "@/platform/alerts";
import { useLatest } from "@/utils/useLatest";
import type { Charge, ChargeOutcome } from "../charging";
import { approvePaidQuote } from "../charging/approvePaidQuote";
import { messages } from "../charging/messages";
import { PayableWorkObjectTypes } from "../utils";
import { refetchWorkObject } from "./refetchWorkObject";

/** After a charge, approves the quote whose deposit was paid, and updates the open screens. */
export function useHandleChargeOutcome(): (
	charge: Charge,
	outcome: ChargeOutcome,
) => Promise<void> {
	const client = useApolloClient();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();

	const alertAboutTotal = (agreedTotal: number | undefined, newTotal: number) =>
		alerts.alert(
			formatMessage(messages.otherTotal),
			formatMessage(messages.otherTotalText, {
				before: formatCurrency(agreedTotal),
				now: formatCurrency(newTotal),
			}),
		);
	const handleOutcomeRef = useLatest(
		async ({ workObjectType, workObjectId }: Charge, outcome: ChargeOutcome) => {
			if (outcome.type === "unclear") return;
			if (outcome.type === "refused") {
				if (outcome.balance) refetchWorkObject(client, workObjectId);
				return;
			}
			if (workObjectType === PayableWorkObjectTypes.QUOTE) {
				const { quoteTotal } = outcome.type === "earlier" ? outcome.payment : outcome;
				const newTotal = await approvePaidQuote(client, workObjectId, quoteTotal);
				if (newTotal !== undefined) alertAboutTotal(quoteTotal, newTotal);
			}
			// The quote is refetched after the approval, or it would show its old status.
			refetchWorkObject(client, workObjectId);
		},
	);
	return useCallback((charge, outcome) => handleOutcomeRef.current(charge, outcome), []);
}
