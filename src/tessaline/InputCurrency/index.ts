export {
	type AmountRules,
	convertToNumber,
	DEFAULT_CURRENCY_SYMBOL,
	formatAmount,
	isValidNumber,
	limitInputWholeDigits,
	NUMBER_VALIDATION_REGEX,
	parseGivenInput,
} from "./amount";
export * from "./InputCurrency";
export * from "./types";
export * from "./useTypedAmount";
