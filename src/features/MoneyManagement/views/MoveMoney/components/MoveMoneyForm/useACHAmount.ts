import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { amountProblem, offer, type TransferLimits } from "../../amounts";
import { EXPRESS_OPTION } from "../../wizard";
import { messages } from "./messages";

/** The hint below the amount's field, and its validation. */
export function useACHAmount(limits: TransferLimits, speed: string | undefined) {
	const { formatMessage } = useIntl();
	const format = useCurrencyFormat();
	const isExpress = speed === EXPRESS_OPTION;
	return {
		inputAmountValidator(amount: string | number | undefined): true | string {
			const problem = amountProblem(amount, speed, limits);
			if (!problem) return true;
			if (problem === "too little") return formatMessage(messages.amountBelowMinimumError);
			if (problem === "no funds")
				return formatMessage(
					isExpress
						? messages.exceedsAvailableExpressBalance
						: messages.exceedsAvailableStandardBalance,
				);
			const dailyLimitExcess = format(problem.excess);
			return formatMessage(messages.dailyLimitReached, { dailyLimitExcess });
		},
		getAmountAssistiveText(): string | undefined {
			const offered = offer(speed, limits);
			if (!offered) return undefined;
			const limit = isExpress ? messages.dailyExpressAchLimit : messages.dailyStandardAchLimit;
			return formatMessage(offered.isLimit ? limit : messages.dailyLimitBalance, {
				balance: format(offered.amount),
			});
		},
	};
}
