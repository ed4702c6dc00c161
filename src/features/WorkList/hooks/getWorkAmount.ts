import type { IntlShape } from "react-intl";
import { abbreviatedCurrencyFormat, currencyFormat, toCents } from "@/utils/format";
import { messages } from "./messages";

interface WorkAmount {
	amount: number | null | undefined;
	/** What is left to pay of it. */
	balance: number | null | undefined;
	currencySymbol: string;
	/** Otherwise the amount is abbreviated. */
	showCents?: boolean;
	formatMessage: IntlShape["formatMessage"];
}

/** "$2k", or "$0.42 left of $2,040.00" if a part is paid: a rounded rest could read "$0". */
export function getWorkAmount({
	amount,
	balance,
	currencySymbol,
	showCents = false,
	formatMessage,
}: WorkAmount): string | undefined {
	const isPartlyPaid = balance && balance > 0 && balance !== amount;
	if (!isPartlyPaid)
		return showCents
			? currencyFormat(currencySymbol, amount)
			: abbreviatedCurrencyFormat(currencySymbol, amount);
	const hasCents = showCents || [amount, balance].some((value) => toCents(value) % 100);
	return formatMessage(messages.leftToPay, {
		balance: currencyFormat(currencySymbol, balance, hasCents),
		total: currencyFormat(currencySymbol, amount, hasCents),
	});
}
