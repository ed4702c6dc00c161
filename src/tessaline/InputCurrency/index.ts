export {
	convertToNumber,
	DEFAULT_CURRENCY_SYMBOL,
	isValidNumber,
	limitInputWholeDigits,
	NUMBER_VALIDATION_REGEX,
	parseGivenInput,
} from "./amount";
export * from "./InputCurrency";
export * from "./types";
