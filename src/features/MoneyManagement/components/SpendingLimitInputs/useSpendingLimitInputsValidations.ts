/*
 * Loads the account's maxima and builds the validation rule for the amount field. The rule returns
 * a message to show, or undefined if the amount is valid.
 */
import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { MIN_SPENDING_LIMIT, maximumFor } from "./intervals";
import { messages } from "./messages";
import type { CardMaxSpendingLimitDocument } from "./useSpendingLimitInputsValidations.generated";

const CARD_MAX_SPENDING_LIMIT: CardMaxSpendingLimitDocument = gql`
	query CardMaxSpendingLimit {
		moneyManagementAccount {
			id
			cardMaxSpendingLimit {
				interval
				amount
			}
		}
	}
`;

export function useSpendingLimitInputsValidations(intervalName: string) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const { getValues } = useFormContext();
	const { data } = useQuery(CARD_MAX_SPENDING_LIMIT);
	// Undefined until the query answers or if it fails; `maximumFor` then uses the defaults, such
	// as 10,000 for "DAILY".
	const maxima = data?.moneyManagementAccount?.cardMaxSpendingLimit;
	return {
		spendingLimitAmount: {
			validate: (amount?: string | number): string | undefined => {
				// An empty text becomes 0 and undefined becomes NaN, so both count as missing.
				const value = Number(amount);
				if (!value) return formatMessage(messages.spendingLimitAmountRequired);
				if (value < MIN_SPENDING_LIMIT)
					return formatMessage(messages.spendingLimitAmountMin, {
						minAmount: formatCurrency(MIN_SPENDING_LIMIT),
					});
				// Read at validation time, so the amount is judged by the interval chosen now, not
				// by the one last rendered.
				const maximum = maximumFor(getValues(intervalName), maxima);
				if (value > maximum)
					return formatMessage(messages.spendingLimitAmountMax, {
						maxAmount: formatCurrency(maximum),
					});
				return undefined;
			},
		},
	};
}
