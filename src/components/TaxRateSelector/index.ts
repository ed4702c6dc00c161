export { messages as taxRateSelectorMessages } from "./messages";
export type { SelectableTaxRate } from "./TaxRateSelector";
export { TaxRateSelectorLoader as TaxRateSelector } from "./TaxRateSelectorLoader";
export { TAX_RATES_QUERY, type TaxRate, useTaxRatesQuery } from "./useTaxRatesQuery";
