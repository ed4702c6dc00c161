/*
 * Turns a limit and its interval into one localized phrase, or the default text if either is
 * missing or the amount is 0.
 */
import { useIntl } from "react-intl";
import { useFormatCurrencyString } from "../../formats";
import { messages } from "./messages";

const limitMessageKeys: Partial<Record<string, keyof typeof messages>> = {
	DAILY: "limitDaily",
	WEEKLY: "limitWeekly",
	MONTHLY: "limitMonthly",
	YEARLY: "limitYearly",
};

/** "$500 weekly" */
export function useFormattedSpendingLimit(
	limit: number | string | null | undefined,
	interval: string | null | undefined,
): string {
	const { formatMessage } = useIntl();
	const amount = useFormatCurrencyString(limit);
	if (!amount || !interval) return formatMessage(messages.limitDefault);
	// An interval without a message is shown in lower case: "$500" and "HOURLY" give "$500
	// hourly".
	const messageKey = limitMessageKeys[interval];
	return messageKey
		? formatMessage(messages[messageKey], { amount })
		: `${amount} ${interval.toLowerCase()}`;
}
