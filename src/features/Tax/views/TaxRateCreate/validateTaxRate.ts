import type { IntlShape } from "react-intl";
import { messages } from "./messages";

/** The number of decimals, also for a number that prints with an exponent: 0.0000001 has 7. */
function countDecimals(value: number): number {
	const [digits = "", exponent = "0"] = String(value).split("e");
	return Math.max(0, (digits.split(".")[1]?.length ?? 0) - Number(exponent));
}

export function validateTaxRate(
	value: number | string | null | undefined,
	formatMessage: IntlShape["formatMessage"],
): true | string {
	const rate = value === null || value === "" ? Number.NaN : Number(value);
	if (!(rate >= 0)) return formatMessage(messages.taxRateError);
	if (countDecimals(rate) > 4) return formatMessage(messages.tooManyDecimalValues);
	return rate < 100 || formatMessage(messages.over100Percent);
}
