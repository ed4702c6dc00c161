import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { findAmountProblem, getLargestTransfer, type TransferLimits } from "../../amounts";
import { EXPRESS_OPTION } from "../../wizard";
import { messages } from "./messages";

/** The hint below the amount's field, and its validation. */
export function useACHAmount(limits: TransferLimits, speed: string | undefined) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const isExpress = speed === EXPRESS_OPTION;
	return {
		inputAmountValidator(amount: string | number | undefined): true | string {
			const problem = findAmountProblem(amount, speed, limits);
			if (!problem) return true;
			if (problem === "too little") return formatMessage(messages.amountBelowMinimumError);
			if (problem === "no funds")
				return formatMessage(
					isExpress
						? messages.exceedsAvailableExpressBalance
						: messages.exceedsAvailableStandardBalance,
				);
			const dailyLimitExcess = formatCurrency(problem.excess);
			return formatMessage(messages.dailyLimitReached, { dailyLimitExcess });
		},
		getAmountAssistiveText(): string | undefined {
			const largestTransfer = getLargestTransfer(speed, limits);
			if (!largestTransfer) return undefined;
			const limitMessage = isExpress
				? messages.dailyExpressAchLimit
				: messages.dailyStandardAchLimit;
			return formatMessage(
				largestTransfer.isDailyLimit ? limitMessage : messages.dailyLimitBalance,
				{
					balance: formatCurrency(largestTransfer.amount),
				},
			);
		},
	};
}
