/** For lazily loaded screens, unlike `index.ts`, which is loaded when the app starts. */
export { PROPERTY_TAX_QUERY } from "./views/QuoteCreate/components/PropertyTax";
export { buildQuoteCreateAttributes } from "./views/QuoteCreate/createAttributes";
export { createInitialQuote } from "./views/QuoteCreate/formState";
export { countNewQuote, createQuoteSaving } from "./views/QuoteCreate/useQuoteCreate";
