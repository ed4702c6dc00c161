type AmountValidity =
	| "validInput"
	| "negativeNumberError"
	| "invalidCharacters"
	| "maxLengthError"
	| "higherThanTotalError";

/** The error of a typed amount. An empty field has none yet. */
export function inputAmountValidator(amount: number | string, total: number): AmountValidity {
	const text = String(amount);
	if (text === "") return "validInput";
	const number = Number(amount);
	if (number <= 0) return "negativeNumberError";
	if (Number.isNaN(number)) return "invalidCharacters";
	if (text.length >= 10) return "maxLengthError";
	return number > total ? "higherThanTotalError" : "validInput";
}
