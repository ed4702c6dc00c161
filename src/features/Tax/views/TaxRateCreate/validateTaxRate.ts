import type { IntlShape } from "react-intl";
import { messages } from "./messages";

const MAX_DECIMALS = 4;

/** Also counts those of a small number, which prints with an exponent: 0.0000001 is "1e-7" and has 7. */
function countDecimals(value: number): number {
	const [digits = "", exponent = "0"] = String(value).split("e");
	const printedDecimals = digits.split(".")[1]?.length ?? 0;
	return Math.max(0, printedDecimals - Number(exponent));
}

/** Returns true, or what is wrong with the rate. */
export function validateTaxRate(
	value: number | string | null | undefined,
	formatMessage: IntlShape["formatMessage"],
): true | string {
	// `Number` would turn an empty field into a rate of 0.
	const isEmpty = value === undefined || value === null || value === "";
	const rate = Number(value);
	if (isEmpty || Number.isNaN(rate) || rate < 0) return formatMessage(messages.taxRateError);
	if (countDecimals(rate) > MAX_DECIMALS) return formatMessage(messages.tooManyDecimalValues);
	if (rate >= 100) return formatMessage(messages.over100Percent);
	return true;
}
